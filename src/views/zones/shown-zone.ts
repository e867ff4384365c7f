import type { DeviceRecord, Zone } from '@/schema/device';
import { readActiveDeviceId, readDevice, useRead, useTracked } from '@/db/core';
import type { ZoneParams } from '@/schema/routes';
import { useEditedZone } from '@/data/zones';

/** What the parts of a screen about a zone get: the zone is as people edit it. */
export interface PartProps {
  readonly device: DeviceRecord;
  readonly zone: Zone;
}

/** The zone that the screen is about; undefined when it is gone. */
export function useShownZone(shown: ZoneParams): PartProps | undefined {
  const device = useRead(['records', 'devices', shown.device_id]);
  const zone = useEditedZone(shown);
  return device && zone && { device, zone };
}

/** The zone that was asked for; without a word about it, the first one of the device that people work with. */
export const useAskedZone = ({ device_id, station }: Partial<ZoneParams>): ZoneParams =>
  useTracked(() => {
    const id = device_id ?? readActiveDeviceId() ?? '';
    return { device_id: id, station: station ?? readDevice(id).zones?.[0]?.station ?? 1 };
  });
