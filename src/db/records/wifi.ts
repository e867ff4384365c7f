/*
 * Encrypts Wi-Fi credentials with AES-CBC under a key derived from the session's API key and keeps
 * them on the phone. Entries are filed under the hash of the network name, so reading, replacing
 * and deleting find them without decrypting anything. A random salt at the end of each text tells
 * on decryption whether the key was the right one.
 */
import { base64ToBytes, bytesToBase64 } from '@/util/bytes';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { clearMmkv, readMmkv, writeMmkv } from '../impl/mmkv';
import { bytesToText } from '@/util/bytes';
import { cbc } from '@noble/ciphers/aes.js';
import { isPlainObject } from '@/util/equal';
import { randomBytes } from '@/platform/random';
import { read } from '../store';
import { sha256 } from '@noble/hashes/sha2.js';

export interface WifiCredentials {
  readonly ssid: string;
  readonly password: string;
}

const instance = 'vault.wifi_credentials';
/**
 * In bytes; it also sets the length of the AES key, the IV and the salt.
 */
const blockSize = 16;

const hash = (text: string): Uint8Array => sha256(utf8ToBytes(text));
const keyOf = (ssid: string): string => bytesToHex(hash(ssid));

/** The key of the credentials is made from the session's own: without a session nobody can read them. */
function encryptionKey(): Uint8Array | undefined {
  const apiKey = read('common.session.nebix_api_key');
  return apiKey === undefined ? undefined : hash(apiKey).subarray(0, blockSize);
}

/** Printable characters that follow the text, so that equal texts look different and a wrong key is noticed. */
const makeSalt = (): string => String.fromCharCode(...randomBytes(blockSize).map(byte => 33 + (byte % 94)));

function encrypt(text: string, key: Uint8Array) {
  const salt = makeSalt();
  const iv = randomBytes(blockSize);
  const plain = utf8ToBytes(text + salt);
  // Fills up with zeros and adds a whole block if the length already fits: 20 bytes become 32, and
  // 32 become 48. `decrypt` strips the zeros again.
  const padded = new Uint8Array(plain.length + blockSize - (plain.length % blockSize));
  padded.set(plain);
  const cipher = cbc(key, iv, { disablePadding: true }).encrypt(padded);
  return { 'cipher-text': bytesToHex(cipher), salt, iv: bytesToBase64(iv) };
}

function decrypt(attribute: unknown, key: Uint8Array): string | undefined {
  if (!isPlainObject(attribute)) return undefined;
  const { 'cipher-text': cipher, salt, iv } = attribute;
  if (typeof cipher !== 'string' || typeof salt !== 'string' || typeof iv !== 'string') return undefined;
  const plain = cbc(key, base64ToBytes(iv), { disablePadding: true }).decrypt(hexToBytes(cipher));
  const text = bytesToText(plain).replaceAll('\0', '');
  // Another session's key yields bytes that do not end with the salt, so the caller gets undefined
  // instead of garbage.
  return text.endsWith(salt) ? text.slice(0, -salt.length) : undefined;
}

/** Remembers the password of a Wi-Fi network on the phone. */
export function writeWifiCredentialsToMmkv({ ssid, password }: WifiCredentials): void {
  const key = encryptionKey();
  if (key === undefined || ssid === '') return;
  // Each call of `encrypt` draws its own salt and IV, so the two attributes share only the key.
  writeMmkv(instance, keyOf(ssid), { ssid: encrypt(ssid, key), password: encrypt(password, key) });
}

/** What the phone remembers of a Wi-Fi network. */
export function readWifiCredentialsFromMmkv(ssid: string): WifiCredentials | undefined {
  const key = encryptionKey();
  const kept = readMmkv(instance, keyOf(ssid), 'map');
  if (key === undefined || kept === undefined) return undefined;
  const password = decrypt(kept.password, key);
  // Compares with undefined because an open network's empty password is a valid result.
  return password === undefined ? undefined : { ssid, password };
}

export const deleteWifiCredentialsFromDbAndMmkv = (ssid: string): Promise<void> =>
  clearMmkv(instance, keyOf(ssid));
