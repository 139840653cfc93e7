/** The phones install the faces with the app: see app.config.ts. */
export const loadFonts = () => {};
