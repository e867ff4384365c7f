const cut = (number = NaN) => Math.round(number * 100) / 100;

/** Path text with its numbers cut to what an eye can see. */
export const path = (parts: TemplateStringsArray, ...numbers: readonly number[]) =>
  parts.reduce((text, part, place) => `${text}${cut(numbers[place - 1])}${part}`);

export const ellipse = (x: number, y: number, rx: number, ry: number) =>
  path`M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0z`;

export const disc = (x: number, y: number, radius: number) => ellipse(x, y, radius, radius);

/** What an arc cuts off below a level line that starts at (x, y). */
export const arch = (x: number, y: number, width: number, radius: number) =>
  path`M${x} ${y}h${width}a${radius} ${radius} 0 0 1 ${-width} 0z`;

/** A rectangle with round corners. */
export function box(x: number, y: number, width: number, height: number, r = 0) {
  const across = width - 2 * r;
  const down = height - 2 * r;
  return (
    path`M${x + r} ${y}h${across}a${r} ${r} 0 0 1 ${r} ${r}v${down}a${r} ${r} 0 0 1 ${-r} ${r}` +
    path`h${-across}a${r} ${r} 0 0 1 ${-r} ${-r}v${-down}a${r} ${r} 0 0 1 ${r} ${-r}z`
  );
}

/** A drop of water around the middle of its round end. */
export const drop = (x: number, y: number, r: number) =>
  path`M${x - 0.234 * r} ${y - 1.478 * r}a${0.3 * r} ${0.3 * r} 0 0 1 ${0.468 * r} 0` +
  path`c${0.48 * r} ${0.602 * r} ${0.766 * r} ${1.01 * r} ${0.766 * r} ${1.478 * r}` +
  path`a${r} ${r} 0 0 1 ${-2 * r} 0c0 ${-0.468 * r} ${0.286 * r} ${-0.876 * r} ${0.766 * r} ${-1.478 * r}z`;
