/*
 * Shows the zones of the active device, either as a list or as a choice of zones, and supplies the
 * title and buttons for the header. All of them follow one editing flag in the store, so the
 * header and the body switch together without passing anything between them. On focus the device
 * is asked for its data, and a device without zones goes straight to the choice.
 */
import { NavRightButton, Screen } from '@/components/core';
import { ZoneChoice, ZoneList } from './zone-list';
import { editZones, saveZoneList, stopEditingZones } from '@/data/zones';
import { read, readActiveDevice, readDevice, useRead, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { GardenTitle } from '@/components/device/garden-title';
import { NoTimerScreen } from '@/views/home/states/no-timer-screen';
import { error } from '@/util/log';
import { fetchOnce } from '@/data/fetch';
import { fetchSprinklerTimerData } from '@/data/active-device';
import { getDeviceInfo } from '@/data/socket/writer';
import { mayOnlyLook } from '@/data/device/access';
import { useEffect } from 'react';
import { useFresh } from '@/components/hooks/fresh';
import { useT } from '@/locales/core';
import { zoneForm } from '@/data/landscape';

const useIsEditing = () => useRead('forms.zone-list.editing?') === true;

/** People come to the zones; as long as there are none, they are asked to choose some. */
function arrive(deviceId: string, signal: AbortSignal): void {
  // Not waited for: a device that doesn't answer only leaves a line in the log and holds up
  // nothing else.
  getDeviceInfo(deviceId).catch(failure => error('Could not ask the device about itself:', failure));
  // The zone form resumes only after the timer data has been fetched.
  void fetchSprinklerTimerData(readDevice(deviceId), signal).then(zoneForm.resume);
  // People who may only look are never sent into the choice of zones, even when there are no
  // zones.
  if (mayOnlyLook(deviceId)) return;
  // A choice already under way is left alone, so coming back to the screen doesn't begin it anew.
  // A missing list counts as an empty one.
  if (read('forms.zone-list.editing?') !== true && (readDevice(deviceId).zones ?? []).length === 0) {
    editZones(deviceId);
  }
}

function Zones({ device }: { readonly device: DeviceRecord }) {
  const isEditing = useIsEditing();
  // Another tab or device ends the choice; a look at one of the zones does not.
  useEffect(() => stopEditingZones, []);
  useFresh(device, signal => fetchOnce('device_assets', { device_id: device.id }, { signal, minutes: 1 }));
  return (
    <Screen focus={signal => arrive(device.id, signal)}>
      {isEditing ? <ZoneChoice device={device} /> : <ZoneList device={device} />}
    </Screen>
  );
}

/** The zones of the device that people work with. */
export function ZonesScreen() {
  const device = useTracked(readActiveDevice);
  // The key mounts Zones afresh for another device, so the cleanup of the old one ends its choice
  // of zones.
  return device ? <Zones key={device.id} device={device} /> : <NoTimerScreen />;
}

export const ZonesTitle = () => (useIsEditing() ? null : <GardenTitle title="zones" />);

export function ZonesCancelButton() {
  const t = useT();
  return useIsEditing() && <NavRightButton onPress={stopEditingZones}>{t('cancel')}</NavRightButton>;
}

/** Begins the choice of zones, and saves it. */
export function ZonesButton() {
  const t = useT();
  const isEditing = useIsEditing();
  const deviceId = useTracked(() => readActiveDevice()?.id);
  // No device counts as fixed too. The check of deviceId in the next line is still needed for the
  // type, as editZones takes a string.
  const isFixed = useTracked(() => deviceId === undefined || mayOnlyLook(deviceId));
  if (deviceId === undefined || isFixed) return null;
  return isEditing ? (
    <NavRightButton onPress={() => void saveZoneList()}>{t('save')}</NavRightButton>
  ) : (
    <NavRightButton onPress={() => editZones(deviceId)}>{t('edit')}</NavRightButton>
  );
}
