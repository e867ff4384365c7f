import { isFields } from './http/fields';
import { randomFrom } from './choices';

/** What no field holds, or what next year's may. */
const nonsense: readonly unknown[] = [
  null,
  0,
  -1,
  2.5,
  2 ** 40,
  1e300,
  '',
  '?',
  'next-years-kind',
  'x'.repeat(3_000),
  '2026-13-45T99:00:00Z',
  true,
  [],
  [null],
  [[]],
  {},
  [{}],
];

/** Breaks records as nobody would think of it: anywhere in them something is missing, or something else. */
export class Nonsense {
  /** How many records it has broken. */
  count = 0;
  readonly #random: () => number;
  /** Leaves these records whole. */
  readonly #isSpared: (record: object) => boolean;

  constructor(seed: number, isSpared: (record: object) => boolean = () => false) {
    this.#random = randomFrom(seed);
    this.#isSpared = isSpared;
  }

  #oneOf<Item>(items: readonly Item[]): Item | undefined {
    return items[Math.floor(this.#random() * items.length)];
  }

  /** The value with one place in it broken, at any depth. */
  #break(value: unknown): unknown {
    const names = Object.keys(isFields(value) || Array.isArray(value) ? value : {});
    const name = this.#oneOf(names);
    if (name === undefined || this.#random() < 0.1) return this.#oneOf(nonsense);
    const inside: unknown = Reflect.get(value as object, name);
    const isDeep = typeof inside === 'object' && this.#random() < 0.7;
    const broken = isDeep ? this.#break(inside) : this.#oneOf(nonsense);
    if (Array.isArray(value))
      return value.map((item: unknown, place) => (place === Number(name) ? broken : item));
    return { ...(value as object), [name]: this.#random() < 0.2 ? undefined : broken };
  }

  /** Every other record of the answer, broken in up to four places. */
  readonly spoil = (answer: unknown): unknown => {
    if (Array.isArray(answer)) return answer.map(this.spoil);
    if (!isFields(answer) || this.#isSpared(answer) || this.#random() < 0.5) return answer;
    this.count += 1;
    let broken: unknown = answer;
    for (let times = Math.ceil(this.#random() * 4); times > 0; times -= 1) broken = this.#break(broken);
    return broken;
  };
}
