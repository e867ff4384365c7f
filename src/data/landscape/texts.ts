import {
  type LandscapeType,
  droughtSettings,
  gradeToStr,
  plantTypes,
  rainfallKey,
  rainfallTypes,
  slopeKey,
  slopeTypes,
  soilTypes,
  sprinklerTypes,
  sunlightTypes,
  typeOr,
} from '@/models/landscape-description';
import type { EditedZone } from '@/schema/forms/smart-attributes';
import type { LandscapeDescription } from '@/schema/records';
import type { Zone } from '@/schema/device';
import { sprinklerShapeToText } from './shape';
import { t } from '@/locales/core';
import { toPercent } from '@/util/math';

type Types = Readonly<Record<string, Pick<LandscapeType, 'name'>>>;

/** What the type of this code is called; undefined while the zone has none, or one that nobody knows. */
function nameOf(types: Types, code: string | null | undefined): string | undefined {
  const name = Object.hasOwn(types, code ?? '') ? types[code ?? '']?.name : undefined;
  return name === undefined ? undefined : t(name);
}

/** How many sprinklers the zone has, and which; nothing while nobody has counted them. */
function zoneToHeadCountText({ num_sprinklers: count = 0, sprinkler_type }: Partial<Zone>) {
  if (count <= 0) return undefined;
  return t(
    'smart-attributes.head-count.typed-head-count',
    nameOf(sprinklerTypes, sprinkler_type),
    count,
  ).trim();
}

function cupsText({ catch_cup_volumes: cups = [] }: Zone): string | undefined {
  if (cups.length === 0) return undefined;
  return cups.length === 1 ? t('zone.cups.one-cup') : t('zone.cups.configured-cup', cups.length);
}

/** How dry it is, and what the zone still gets of its water. Between two levels only that counts. */
function droughtText({ drought_level }: Zone, { drought_factor: factor }: Partial<LandscapeDescription>) {
  const { name, landscape } = typeOr(droughtSettings, drought_level, 'none');
  const usual = landscape.drought_factor ?? 1;
  const share = factor ?? usual;
  if (share !== usual) return t('percent-format', toPercent(share));
  return share === 1 ? t(name) : `${t(name)} · ${t('percent-format', toPercent(share))}`;
}

/** The answer that people tapped, and how steep that is. */
function slopeText({ slope_grade }: Zone): string | undefined {
  const grade = slope_grade ?? undefined;
  const type = slopeKey(grade);
  return type === undefined ? undefined : `${t(slopeTypes[type].name)} · ${t(gradeToStr(grade))}`;
}

/** What people have told of the zone, in their words; undefined for what they have yet to tell. */
export function answersOf({
  zone,
  'landscape-description': landscape,
}: Pick<EditedZone, 'zone' | 'landscape-description'>) {
  const { rainfall_efficiency: rain } = landscape;
  return {
    'soil-type': nameOf(soilTypes, zone.soil_type),
    'plant-type': nameOf(plantTypes, zone.landscape_type),
    'sprinkler-type': nameOf(sprinklerTypes, zone.sprinkler_type),
    'sprinkler-shape': sprinklerShapeToText(zone.geometry),
    sunlight: nameOf(sunlightTypes, zone.sun_shade),
    rainfall: rain === undefined ? undefined : t(rainfallTypes[rainfallKey(rain)].name),
    'slope-type': slopeText(zone),
    'head-count': zoneToHeadCountText(zone),
    'catch-cups': cupsText(zone),
    'drought-settings': droughtText(zone, landscape),
  };
}
