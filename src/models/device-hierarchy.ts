import { type DeviceKeyword, abilities } from './abilities';
import { cards, series } from './cards';

type Named = keyof typeof cards | keyof typeof series;

/** A model, or a family of them. */
export type DeviceModel = Named | Extract<DeviceKeyword, `device-model/${string}`>;

const parents: Readonly<Record<DeviceKeyword | Named, readonly (DeviceKeyword | Named)[]>> = {
  ...abilities,
  ...series,
  ...(Object.fromEntries(Object.entries(cards).map(([model, { is }]) => [model, is])) as {
    readonly [Model in keyof typeof cards]: (typeof cards)[Model]['is'];
  }),
};

const isKeyword = (text: string): text is keyof typeof parents => Object.hasOwn(parents, text);

const withAncestors = (keyword: keyof typeof parents): readonly string[] => [
  keyword,
  ...parents[keyword].flatMap(withAncestors),
];

const kinds = new Map<string, ReadonlySet<string>>();

/** An account has devices of a few models: only theirs are worked out. */
function kindsOf(keyword: string): ReadonlySet<string> {
  let found = kinds.get(keyword);
  if (found === undefined) {
    found = new Set(isKeyword(keyword) ? withAncestors(keyword) : []);
    kinds.set(keyword, found);
  }
  return found;
}

/** Whether the first keyword is the second or derives from it. */
export const isa = (keyword: string | undefined, ancestor: DeviceKeyword | DeviceModel): boolean =>
  keyword !== undefined && kindsOf(keyword).has(ancestor);

export const isDeviceModel = (text: string | undefined): text is DeviceModel =>
  text?.startsWith('device-model/') === true && isKeyword(text);

/** The models that are made, in the order of their cards. */
export const deviceModels = Object.keys(cards) as readonly (keyof typeof cards)[];
