import type { AttachedKind } from '@/data/attached/kinds';
import type { PictureName } from '@/components/art/pictures';
import type { TextKey } from '@/locales/core';

interface KindTexts {
  readonly picture: PictureName;
  /** Names one of its kind by its number. */
  readonly one: TextKey;
  readonly zones: TextKey;
  readonly all: TextKey;
  /** The question above the list of all of its kind. */
  readonly summary: TextKey;
  /** Stands beside one that nobody has described yet. */
  readonly empty: TextKey;
}

/** How people read of each kind. */
export const kindTexts: Readonly<Record<AttachedKind, KindTexts>> = {
  pump: {
    picture: 'pump',
    one: 'pump-numbered',
    zones: 'attached.pump.zones',
    all: 'device-details.master-valve-pump-start-setting',
    summary: 'device-details.master-valve-with-zones',
    empty: 'attached.no-zones',
  },
  'rain-sensor': {
    picture: 'rain-sensor',
    one: 'attached.rain-sensor.one',
    zones: 'attached.rain-sensor.zones',
    all: 'device-details.rain-sensors.rain-sensor-settings',
    summary: 'device-details.rain-sensors.rain-sensors-summary',
    empty: 'attached.no-zones',
  },
  'flow-meter': {
    picture: 'flow-meter',
    one: 'device-details.flow-meter.flow-meter-count',
    zones: 'device-details.flow-meter.select-zones',
    all: 'device-details.flow-meter.flow-meter-setup',
    summary: 'device-details.flow-meter.flow-meter-summary',
    empty: 'attached.not-set-up',
  },
};
