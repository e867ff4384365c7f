/** The languages of the app that are read from the right, as phones call them: Hebrew is "he", on older phones "iw". */
export const mirroredLanguages: readonly string[] = ['he', 'iw'];
