const {join} = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.watchFolders = [join(__dirname, '../../node_modules')];
// As our app's: what isn't used doesn't run.
config.transformer.getTransformOptions = require('../../metro.config').transformer.getTransformOptions;

module.exports = config;
