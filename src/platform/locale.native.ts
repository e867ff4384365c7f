import { getLocales } from 'expo-localization';

/** Its language code is the phone's own: older Android phones say "iw" for Hebrew, where a language tag says "he". */
export function phoneLocale(): string | undefined {
  const { languageCode, languageRegionCode } = getLocales()[0];
  const parts = [languageCode, languageRegionCode].filter(part => part !== null);
  return languageCode === null ? undefined : parts.join('-');
}
