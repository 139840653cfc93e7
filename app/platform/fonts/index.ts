/** Does nothing: on phones, the fonts are part of the app. See app.config.ts. */
export const loadFonts = () => {};
