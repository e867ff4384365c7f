/*
 * hermes-compiler 260318099: what the phones' engine lacks and React Native doesn't bring, but Node has. `npm run bench
 * -- start` holds this list against the engine itself. Of Intl phones have only what is left here.
 */
const lacking: readonly (readonly [holder: object, names: readonly string[]])[] = [
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted']],
  [Map.prototype, ['getOrInsert', 'getOrInsertComputed']],
  [RegExp, ['escape']],
  [Uint8Array, ['fromBase64', 'fromHex']],
  [Uint8Array.prototype, ['toBase64', 'toHex', 'toSorted']],
  [ArrayBuffer.prototype, ['transfer', 'resize']],
  [Date.prototype, ['toTemporalInstant']],
  [Intl, ['PluralRules', 'ListFormat', 'RelativeTimeFormat', 'DisplayNames', 'Segmenter', 'DurationFormat']],
  [globalThis, ['SharedArrayBuffer', 'Atomics', 'WebAssembly', 'Temporal', 'structuredClone']],
];

for (const [holder, names] of lacking) for (const name of names) Reflect.deleteProperty(holder, name);
