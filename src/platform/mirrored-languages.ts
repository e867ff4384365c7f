/**
 * The languages of the app that are read from the right, as phones call them. Hebrew ("he", on older phones "iw") joins
 * them once all its texts are there.
 */
export const mirroredLanguages: readonly string[] =
  process.env.EXPO_PUBLIC_ALL_LANGUAGES === 'true' ? ['he', 'iw'] : [];
