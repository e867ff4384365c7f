import type { DeviceRecord, Zone } from '@/schema/device';
import { enabledProgramsOf, showsOverWateringIcon } from '@/data/zones';
import type { ColorName } from '@/styles/palette';
import type { IconName } from '@/components/core';
import type { TextKey } from '@/locales/core';

interface Sign {
  readonly icon: IconName;
  readonly color: ColorName;
  /** What it means, for a screen reader. */
  readonly text: TextKey;
}

const signs = {
  fault: { icon: 'alert-circle', color: 'alarm', text: 'zone.zone-fault' },
  tooMuch: { icon: 'alert', color: 'warning', text: 'zone.potentially-over-watering' },
  smart: { icon: 'lightbulb', color: 'water', text: 'smart-watering-enabled' },
} as const satisfies Readonly<Record<string, Sign>>;

/** What people should know of the zone at a glance, the most urgent first. */
export const signsOf = (device: DeviceRecord, zone: Zone): readonly Sign[] => [
  ...(device.status?.station_faults?.includes(zone.station) === true ? [signs.fault] : []),
  ...(showsOverWateringIcon(enabledProgramsOf(device.id), zone) ? [signs.tooMuch] : []),
  ...(zone.smart_watering_enabled === true ? [signs.smart] : []),
];
