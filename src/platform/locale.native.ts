import { getLocales } from 'expo-localization';

export const phoneLocale = (): string | undefined => getLocales()[0]?.languageTag;
