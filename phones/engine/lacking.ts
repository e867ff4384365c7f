/**
 * hermes-compiler 260318099.0: what Node has and the phones' engine lacks. Some of it React Native brings. `HERMES=<its
 * program> npm run bench -- start` holds this list against the engine itself.
 */
export const lacking: Readonly<Record<string, readonly string[]>> = {
  globalThis: [
    'Atomics',
    'SuppressedError',
    'DisposableStack',
    'AsyncDisposableStack',
    'Float16Array',
    'SharedArrayBuffer',
    'WebAssembly',
  ],
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  'String.prototype': [
    'anchor',
    'big',
    'blink',
    'bold',
    'fontcolor',
    'fontsize',
    'fixed',
    'italics',
    'link',
    'small',
    'strike',
    'sub',
    'sup',
  ],
  Symbol: ['species', 'unscopables', 'dispose', 'asyncDispose'],
  RegExp: ['escape'],
  'RegExp.prototype': ['unicodeSets', 'compile'],
  JSON: ['rawJSON', 'isRawJSON'],
  Math: ['f16round'],
  Intl: [
    'supportedValuesOf',
    'PluralRules',
    'RelativeTimeFormat',
    'ListFormat',
    'Locale',
    'DisplayNames',
    'Segmenter',
    'DurationFormat',
  ],
  'ArrayBuffer.prototype': ['maxByteLength', 'resizable', 'resize', 'transfer', 'transferToFixedLength'],
  'DataView.prototype': ['getFloat16', 'setFloat16'],
};
