/*
 * Gives layout values for phones, where React Native itself swaps left and right.
 */
import { I18nManager } from 'react-native';

export const isMirrored: boolean = I18nManager.isRTL;
export const aligned = { usual: 'auto', left: 'left', right: 'right' } as const;
export const covered = (isCovered: boolean) => ({ 'aria-hidden': isCovered });
export const outermost = {};
