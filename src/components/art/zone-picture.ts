import type { PlantType } from '@/models/landscape-description';
import type { Zone } from '@/schema/device';
import type { ZonePicture } from './zones';

/** What may grow where a zone has this type of plants. The first shows unless its name says more. */
const byPlants: Readonly<Record<PlantType, readonly [ZonePicture, ...ZonePicture[]]>> = {
  cool_season_turf: ['zone-lawn'],
  warm_season_turf: ['zone-lawn'],
  annual_flowers: ['zone-flowers', 'zone-vegetables', 'zone-pots'],
  trees: ['zone-trees'],
  shrubs_perennials: ['zone-shrubs', 'zone-roses', 'zone-hedge', 'zone-pots'],
  desert_plants: ['zone-desert', 'zone-pots'],
};

/** What people call it, in the languages of the app; most words are cut where they change. */
const words: readonly (readonly [ZonePicture, RegExp])[] = [
  ['zone-lawn', /lawn|grass|turf|meadow|rasen|wiese|césped|pelouse|gazon|prato|trawnik|gramado|relva|דשא/],
  ['zone-roses', /rose|rosa|rosier|róż|ורד/],
  ['zone-hedge', /hedge|hecke|seto(?!\p{L})|haie|siepe|żywopłot|sebe|גדר חיה/u],
  ['zone-shrubs', /shrub|bush|berries|sträuch|strauch|arbust|cespugli|krzew|שיח/],
  [
    'zone-vegetables',
    /vegetable|veggie|tomat|potato|bean|salad|lettuce|gemüse|kartoffel|bohne|huerto|verdur|légume|potager|ortaggi|warzyw|pomidor|horta|ירק/,
  ],
  [
    'zone-flowers',
    /flower|herb|(?<!\p{L})beds?(?!\p{L})|blume|kräuter|beet|flor|fleur|fior|aiuol|kwiat|zioł|canteiro|פרח/u,
  ],
  [
    'zone-trees',
    /tree|orchard|baum|bäume|árbol|arbre|verger|alber|frutteto|drzew|árvore|pomar|(?<!\p{L})עצים/u,
  ],
  [
    'zone-pots',
    /(?<!\p{L})pots?(?!\p{L})|planter|window box|topf|töpf|kübel|macet|jardinière|vasi|vaso|donic|עציצ/u,
  ],
  ['zone-desert', /cactus|cacti|kaktus|succulent|sukkulent/],
];

/** The picture that a name speaks of, by its first word of those: a lawn along the hedge is a lawn. */
function named(name: string, among?: readonly ZonePicture[]): ZonePicture | undefined {
  const text = name.toLowerCase();
  const [first] = words
    .map(([picture, word]) => ({ picture, at: text.search(word) }))
    .filter(({ picture, at }) => at >= 0 && (among?.includes(picture) ?? true))
    .toSorted((one, other) => one.at - other.at);
  return first?.picture;
}

const isPlantType = (type: string): type is PlantType => Object.hasOwn(byPlants, type);

/** What a zone without a photo shows: what grows there, else what its name speaks of, else just a garden. */
export function zonePicture({ name = '', landscape_type: type }: Partial<Zone> = {}): ZonePicture {
  const fitting = isPlantType(type ?? '') ? byPlants[type as PlantType] : undefined;
  return named(name, fitting) ?? fitting?.[0] ?? 'zone-garden';
}
