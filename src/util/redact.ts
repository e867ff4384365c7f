import { isPlainObject } from './equal';

const secretNames = [
  'password',
  'password-confirm',
  'passphrase',
  'network-key',
  'network-enc-key',
  'api-key',
  'token',
  'reset-code',
  'authorization-code',
];

const secretKey = new RegExp(`(?:${secretNames.join('|').replaceAll('-', '')})$`);
const isSecret = (key: string) => secretKey.test(key.toLowerCase().replace(/[^a-z\d]/g, ''));

/** A secret inside a text: `"password": "…"` as in JSON, or `password=…` as in an address. */
const secretInText = new RegExp(
  `((?:${secretNames.join('|').replaceAll('-', '[-_ ]?')})(?:"\\s*:\\s*(?=")|=))("(?:[^"\\\\]|\\\\.)*"?|[^\\s&"]+)`,
  'gi',
);

const mask = '***';

function redacted(value: unknown, parents: readonly unknown[]): unknown {
  if (typeof value === 'string') return value.replace(secretInText, `$1${mask}`);
  if (value instanceof Error) return redacted(String(value), parents);
  if (parents.includes(value)) return '…';
  const inside = [...parents, value];
  if (Array.isArray(value)) return value.map(item => redacted(item, inside));
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => {
      const hidden = isSecret(key) && item !== undefined && item !== null && typeof item !== 'boolean';
      return [key, hidden ? mask : redacted(item, inside)];
    }),
  );
}

/**
 * A copy without passwords, keys and tokens: whatever goes to the log or to analytics is one. Errors become
 * their text.
 */
export const redact = <T>(value: T): T => redacted(value, []) as T;
