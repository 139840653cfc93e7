/** Replaces Expo's packages about the device in Node. */
export default {expoConfig: {}};
export const getLocales = () => [{languageCode: 'en', languageTag: 'en-GB', regionCode: 'GB'}];
