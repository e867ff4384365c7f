/** The phone's language with its region as a language tag, such as "de-DE", when it tells one. */
export const phoneLocale = (): string | undefined => globalThis.navigator?.language;
