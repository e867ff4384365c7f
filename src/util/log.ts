import { isPlainObject } from './equal';
import { redact } from './redact';

const colors = {
  white: '255;255;255',
  black: '0;0;0',
  red: '197;48;48',
  yellow: '236;201;75',
  green: '72;187;120',
  blue: '66;153;225',
} as const;

type Color = keyof typeof colors;

const paint = (text: string, foreground: Color, background?: Color) => {
  const behind = background === undefined ? '' : `;48;2;${colors[background]}`;
  return `\u001B[38;2;${colors[foreground]}${behind}m${text}\u001B[0m`;
};

function textOf(value: unknown): string {
  const shown: unknown = redact(value);
  if (shown === undefined || shown === null) return 'nil';
  if (typeof shown === 'string') return shown;
  return (
    JSON.stringify(shown, (_key, item: unknown) => {
      if (typeof item === 'bigint' || typeof item === 'symbol') return item.toString();
      if (typeof item === 'function') return `function ${item.name}`;
      if (item instanceof Uint8Array) return `${item.length} bytes`;
      const isClassInstance = typeof item === 'object' && item !== null && !Array.isArray(item);
      return isClassInstance && !isPlainObject(item) ? item.constructor.name : item;
    }) ?? ''
  );
}

let isSilent = false;

/** Ends all output to the console, also that of libraries: builds for people say nothing there. */
export function silence(): void {
  isSilent = true;
  for (const name of ['log', 'warn', 'error'] as const) console[name] = () => {};
}

function line(values: readonly unknown[], badge?: string): void {
  if (isSilent) return;
  const texts = values.map(textOf);
  // oxlint-disable-next-line no-console -- the one door to the console, so that no secret goes around it
  console.log((badge === undefined ? texts : [badge, ...texts]).join(' '));
}

/** Prints the values as they are, without a badge. */
export const print = (...values: readonly unknown[]) => line(values);

const badged =
  (badge: string) =>
  (...values: readonly unknown[]) =>
    line(values, badge);

export const error = badged(paint(' ERROR ', 'white', 'red'));
export const warn = badged(paint(' WARNING ', 'black', 'yellow'));
export const info = badged(paint(' INFO ', 'white', 'blue'));

const prefixed =
  (color: Color) =>
  (prefix: string, ...values: readonly unknown[]) =>
    line(values, paint(prefix, color));

/** Lines of device traffic: green for the cloud's websocket, blue for Bluetooth, yellow for a direct link. */
export const prefixFgGreen = prefixed('green');
export const prefixFgBlue = prefixed('blue');
export const prefixFgYellow = prefixed('yellow');
