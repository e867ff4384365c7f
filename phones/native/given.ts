import type { Host } from '../host';

/** It lies ready before the app's world begins. */
export const { host } = globalThis as unknown as { readonly host: Host };
export const { pocket } = host;
export const isAndroid = host.platform === 'android';
