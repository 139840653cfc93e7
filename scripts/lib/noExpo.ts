/** Replaces Expo's facts about the app in Node. */
export default {expoConfig: {}};
