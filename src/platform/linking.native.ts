/*
 * Passes addresses, the app's settings page and Android's intents on to React Native's Linking.
 */
import { Linking } from 'react-native';

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

export const openSettings = (): Promise<void> => Linking.openSettings();

export const sendIntent = (action: string): Promise<void> => Linking.sendIntent(action);
