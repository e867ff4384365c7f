export type TextArgument = string | number | undefined;

const placeholder = /%(?:%|(?:(\d+)\$)?(?:\.(\d))?([sdf]))/g;

function shown(value: TextArgument, conversion: string | undefined, decimals: string | undefined): string {
  if (value === undefined) return '';
  if (conversion === 'd') return String(Math.trunc(Number(value)));
  return decimals === undefined ? String(value) : Number(value).toFixed(Number(decimals));
}

/**
 * The text with its placeholders filled: "%2$s" takes the second argument, so that every language can put them
 * in its own order, and a plain "%s" the next one. Throws when an argument is missing.
 */
export function formatLocaleString(text: string, ...args: readonly TextArgument[]): string {
  let next = 0;
  return text.replace(placeholder, (found, position?: string, decimals?: string, conversion?: string) => {
    if (found === '%%') return '%';
    const index = position === undefined ? next++ : Number(position) - 1;
    if (index < 0 || index >= args.length) throw new Error(`No argument for ${found} in "${text}"`);
    return shown(args[index], conversion, decimals);
  });
}
