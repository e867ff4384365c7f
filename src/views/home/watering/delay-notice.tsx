/*
 * Shows a line of text with a dismiss button while zones of a run in progress wait for a rain
 * sensor or a pump. `delayToTell` picks the cause and the run it belongs to, and pressing the
 * button stores that run under the cause. The tracked read then no longer finds anything to tell,
 * so the notice goes away.
 */
import { BlueTextButton, SpokenText, View } from '@/components/core';
import { read, useTracked, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { metaWateringStatus } from '@/data/watering-status';
import { stationHasPumpDelay } from '@/util/pumps';
import { useT } from '@/locales/core';

const texts = { rain: 'home.rain-sensor-delay-message', pump: 'home.pump-delay-message' } as const;

/** What keeps zones of the run waiting, as long as nobody has put the notice away during this run. */
function delayToTell(device: DeviceRecord) {
  const status = metaWateringStatus(device);
  if (!status.isWatering) return undefined;
  // The start of the run identifies it: a dismissal counts only while the stored value equals this
  // one, so a run with another start brings the notice back.
  const run = device.status?.watering_status?.started_watering_at ?? '';
  const dismissed = read('forms.home.dismissed-delays', {});
  // Rain comes first. Each cause is dismissed on its own, so when both apply, putting away the
  // rain notice brings up the one for the pump.
  if (status.heldStations.length > 0 && dismissed.rain !== run) return { cause: 'rain', run } as const;
  const waitsForPump = status.stations.some(({ station }) => stationHasPumpDelay(device, station));
  return waitsForPump && dismissed.pump !== run ? ({ cause: 'pump', run } as const) : undefined;
}

/** Tells why zones wait although the device waters. */
export function DelayNotice({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const delay = useTracked(() => delayToTell(device));
  if (delay === undefined) return null;
  const { cause, run } = delay;
  return (
    <View style={['row', 'align-center', 'bg-water-ground', 'r-16', 'ps-16', { gap: 8 }]}>
      <SpokenText style={['flex-1', 'pv-7']}>{t(texts[cause])}</SpokenText>
      <BlueTextButton onPress={() => write(['forms', 'home', 'dismissed-delays', cause], run)}>
        {t('dismiss')}
      </BlueTextButton>
    </View>
  );
}
