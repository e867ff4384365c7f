/*
 * Tells the app one locale, built from pocket.locale, and one calendar. Language and region are
 * cut from the tag once, as the module loads; money, units and separators are American whatever
 * the tag says.
 */
import { expoModule } from './modules-core';
import { pocket } from '../given';

/* expo-localization 58.0, LocalizationModule.kt and .swift. */

const [languageCode = '', regionCode = 'US'] = pocket.locale.split('-');

/**
 * With 'he-IL' the language is 'he', the region 'IL' and the text runs 'rtl'; a bare 'de' gets the
 * region 'US' and 'ltr'.
 */
export const localization = expoModule('ExpoLocalization', {
  getLocales: () => [
    {
      languageTag: pocket.locale,
      languageCode,
      languageScriptCode: null,
      regionCode,
      languageRegionCode: regionCode,
      currencyCode: 'USD',
      currencySymbol: '$',
      decimalSeparator: '.',
      digitGroupingSeparator: ',',
      textDirection: /^(?:he|iw|ar|fa|ur)$/.test(languageCode) ? 'rtl' : 'ltr',
      measurementSystem: 'us',
      temperatureUnit: 'fahrenheit',
    },
  ],
  getCalendars: () => [
    { calendar: 'gregory', timeZone: 'America/Denver', uses24hourClock: false, firstWeekday: 1 },
  ],
});
