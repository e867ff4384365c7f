/** What the light shows, for how many milliseconds. */
type Blink = readonly [light: 'dark' | 'green' | 'red' | 'blue' | 'yellow', ms: number];

const on = (light: Blink[0], lit: number, dark: number): readonly Blink[] => [
  [light, lit],
  ['dark', dark],
];

/**
 * How the light of the small hose timers tells how they are. ASSUMED: no list of the codes was at hand, so they have
 * to be held against the timer's manual.
 */
export const blinkCodes = {
  ready: on('green', 300, 2700),
  watering: on('blue', 1000, 1000),
  connected: [['blue', 3000]],
  'looking-for-phone': on('blue', 200, 200),
  'low-battery': on('yellow', 300, 2700),
  fault: on('red', 300, 300),
  updating: [
    ['blue', 300],
    ['green', 300],
  ],
  resetting: [['red', 3000]],
} as const satisfies Readonly<Record<string, readonly Blink[]>>;

export type BlinkCode = keyof typeof blinkCodes;
