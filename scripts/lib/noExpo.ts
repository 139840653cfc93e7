/** Expo's facts about a device, in a process that runs on none. */
export default {expoConfig: {}};
export const getLocales = () => [{languageCode: 'en', languageTag: 'en-GB', regionCode: 'GB'}];
