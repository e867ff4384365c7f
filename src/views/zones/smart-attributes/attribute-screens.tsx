/*
 * Wraps each editor of a zone attribute in a ZoneScreen, one screen for each route. The editors
 * get paths into the store instead of values, so they read and write the shared form themselves
 * and no screen passes an answer back. Rainfall also fills in a usual value on focus, and the head
 * count needs the device record for its water.
 */
import { read, useRead, write } from '@/db/core';
import { smartLandscapeDescriptionPrefix, smartZonePrefix } from '@/data/landscape';
import type { DeviceRecord } from '@/schema/device';
import { HeadCountEditor } from '@/components/sprinkler-timer/zones/smart-attributes/head-count';
import { PlantTypeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/plant-type';
import { RainfallEditor } from '@/components/sprinkler-timer/zones/smart-attributes/rainfall';
import { SlopeTypeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/slope-type';
import { SoilTypeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/soil-type';
import { SprinklerShapeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/sprinkler-shape';
import { SprinklerTypeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/sprinkler-type';
import { SunlightEditor } from '@/components/sprinkler-timer/zones/smart-attributes/sunlight';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../zone-screen';
import { useTestWater } from '../use-test-water';
import { usualRainfallEfficiency } from '@/models/landscape-description';

/*
 * One question about a zone each. What is answered is saved when people leave.
 */

const paths = { zonePath: smartZonePrefix, ldPath: smartLandscapeDescriptionPrefix };

/**
 * The pattern for the screens below: ZoneScreen takes the route's device id and station, and the
 * editor gets the shared paths and the station. An editor gets more only where it needs more.
 */
export const SoilTypeScreen = (zone: ZoneParams) => (
  <ZoneScreen {...zone}>
    <SoilTypeEditor {...paths} station={zone.station} />
  </ZoneScreen>
);

export const PlantTypeScreen = (zone: ZoneParams) => (
  <ZoneScreen {...zone}>
    <PlantTypeEditor {...paths} station={zone.station} />
  </ZoneScreen>
);

/**
 * This editor is also given the device id, which the paths and the station don't tell it.
 */
export const SprinklerTypeScreen = (zone: ZoneParams) => (
  <ZoneScreen {...zone}>
    <SprinklerTypeEditor {...paths} station={zone.station} deviceId={zone.device_id} />
  </ZoneScreen>
);

export const SprinklerShapeScreen = (zone: ZoneParams) => (
  <ZoneScreen {...zone}>
    <SprinklerShapeEditor {...paths} station={zone.station} />
  </ZoneScreen>
);

export const SunlightScreen = (zone: ZoneParams) => (
  <ZoneScreen {...zone}>
    <SunlightEditor {...paths} station={zone.station} />
  </ZoneScreen>
);

/** Whoever leaves the usual share as it is agrees to it. */
function agreeToUsualRainfall(): void {
  const { id, rainfall_efficiency } = read(smartLandscapeDescriptionPrefix) ?? {};
  // Writes nothing while the landscape is missing or has no id, and never replaces an answer. The
  // comparison is with undefined, so a share of 0 counts as an answer and stays.
  if (id === undefined || rainfall_efficiency !== undefined) return;
  write(`${smartLandscapeDescriptionPrefix}.rainfall_efficiency`, usualRainfallEfficiency);
}

/**
 * Agreement happens on focus and not on leaving, so the usual share is already in the form while
 * people look at the question.
 */
export const RainfallScreen = (zone: ZoneParams) => (
  <ZoneScreen {...zone} focus={agreeToUsualRainfall}>
    <RainfallEditor {...paths} station={zone.station} />
  </ZoneScreen>
);

export const SlopeTypeScreen = (zone: ZoneParams) => (
  <ZoneScreen {...zone}>
    <SlopeTypeEditor {...paths} station={zone.station} />
  </ZoneScreen>
);

interface HeadCountProps {
  readonly device: DeviceRecord;
  readonly station: number;
}

/**
 * A component of its own because useTestWater is a hook that takes a device: hooks can't be called
 * under a condition, but a component can be rendered under one.
 */
const HeadCount = (zone: HeadCountProps) => (
  <HeadCountEditor {...paths} {...zone} water={useTestWater(zone.device)} />
);

export function HeadCountScreen(zone: ZoneParams) {
  const device = useRead(['records', 'devices', zone.device_id]);
  // Until the device record is there, the screen stands empty; the editor and its water hook begin
  // only with a device.
  return <ZoneScreen {...zone}>{device && <HeadCount device={device} station={zone.station} />}</ZoneScreen>;
}
