import { I18nManager } from 'react-native';
import { getLocales } from 'expo-localization';

export const isMirrored: boolean = I18nManager.isRTL;
export const aligned = { usual: 'auto', left: 'left', right: 'right' } as const;
export const covered = (isCovered: boolean) => ({ 'aria-hidden': isCovered });
export const outermost = {};

// Android would mirror the app for every language that is read from the right; it speaks one of them. The phone keeps
// this for the next start.
const { languageCode, textDirection } = getLocales()[0];
I18nManager.allowRTL(textDirection !== 'rtl' || languageCode === 'he' || languageCode === 'iw');
