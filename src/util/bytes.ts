export const base64ToBytes = (base64: string): Uint8Array =>
  Uint8Array.from(atob(base64), char => char.charCodeAt(0));

export function bytesToBase64(bytes: Uint8Array): string {
  let binary = '';
  for (const byte of bytes) binary += String.fromCharCode(byte);
  return btoa(binary);
}

/** UTF-8 as text, other bytes one by one. Not every phone's engine brings a `TextDecoder`. */
export function bytesToText(bytes: Uint8Array): string {
  try {
    return decodeURIComponent(Array.from(bytes, byte => `%${byte.toString(16).padStart(2, '0')}`).join(''));
  } catch {
    return String.fromCharCode(...bytes);
  }
}

/** "1.2.0.0" as the whole number that devices take: its first part is the lowest byte. */
export const ipStrToInt = (address: string): number =>
  address.split('.', 4).reduce((sum, part, i) => sum + (Number.parseInt(part, 10) & 255) * 256 ** i, 0);

export const intToIpStr = (address: number): string =>
  [0, 1, 2, 3].map(i => Math.floor(address / 256 ** i) % 256).join('.');
