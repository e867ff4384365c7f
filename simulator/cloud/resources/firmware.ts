/*
 * Serves firmware records for reading and tells a device whether a newer version waits for it.
 * Both update routes share one lookup of the highest version for a build; the device route
 * compares it with what the device runs, while the hardware route hands it out as found or
 * refuses.
 */
import { type ApiRoutes, resource } from '../resource';
import type { Tables } from '../tables';
import { notFound } from '../refusal';
import { usableDevice } from '../access';

/**
 * A missing version counts as 0, so finding no firmware at all never looks like an update.
 */
const numberOf = (version: unknown) => Number(version ?? 0);

/** The newest firmware for devices of that build. */
function newest({ firmware_versions: table }: Tables, hardware: string) {
  // Only the asked name is lowercased, so the table has to hold its hardware versions in lower
  // case to be found.
  const [found] = table.all
    .filter(({ hardware_version }) => hardware_version === hardware.toLowerCase())
    .toSorted((one, other) => numberOf(other.firmware_version) - numberOf(one.firmware_version));
  return found;
}

export const firmwareRoutes: ApiRoutes = {
  ...resource({ table: 'firmware_versions', type: 'firmware_version', methods: ['GET'], sees: () => true }),
  'GET /device_updates/:device_id': ({ world: { tables }, user, params }) => {
    const { hardware_version = '', firmware_version } = usableDevice(tables, user, params.device_id);
    const found = newest(tables, hardware_version);
    const isNewer = numberOf(found?.firmware_version) > numberOf(firmware_version);
    return isNewer ? found : { up_to_date: true };
  },
  'GET /device_updates/hardware_version/:hardware_version': ({ world: { tables }, params }) => {
    const found = newest(tables, params.hardware_version ?? '');
    if (!found) throw notFound();
    return found;
  },
};
