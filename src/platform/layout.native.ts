import { I18nManager } from 'react-native';
import { getLocales } from 'expo-localization';
import { mirroredLanguages } from './mirrored-languages';

export const isMirrored: boolean = I18nManager.isRTL;
export const aligned = { usual: 'auto', left: 'left', right: 'right' } as const;
export const covered = (isCovered: boolean) => ({ 'aria-hidden': isCovered });
export const outermost = {};

// Phones would mirror the app for every language that is read from the right, also for those that it doesn't speak. They
// keep this for the next start.
const { languageCode, textDirection } = getLocales()[0];
I18nManager.allowRTL(textDirection !== 'rtl' || mirroredLanguages.includes(languageCode ?? ''));
