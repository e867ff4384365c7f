/*
 * Asks for the minutes of the only zone and starts watering it directly, with no list of picks in
 * between.
 */
import { showModal, useRead } from '@/db/core';
import { ZoneRunTimeModal } from '@/components/sprinkler-timer/zone-run-time-modal';
import { startWatering } from '@/data/command/water';

const oneZoneModal = 'manual-watering-one-zone';

/** Asks how long to water, for a timer with a single zone. */
export function OneZoneModal({ deviceId }: { readonly deviceId: string }) {
  const device = useRead(['records', 'devices', deviceId]);
  // Anything but exactly one zone draws nothing, so showing the modal by its id has a dialog to
  // open only for such a device.
  const [zone, ...others] = device?.zones ?? [];
  if (device === undefined || zone === undefined || others.length > 0) return null;
  return (
    <ZoneRunTimeModal
      id={oneZoneModal}
      device={device}
      zone={zone}
      onPlay={run_time => void startWatering(deviceId, [{ station: zone.station, run_time }])}
    />
  );
}

export const showOneZoneModal = (): void => showModal(oneZoneModal);
