/*
 * Passes both calls on to React Native's own Keyboard module.
 */
import { Keyboard } from 'react-native';

export const isKeyboardVisible = (): boolean => Keyboard.isVisible();

export const hideKeyboard = (): void => Keyboard.dismiss();
