import { NavRightButton, View } from '@/components/core';
import { showModal, useRead } from '@/db/core';
import { startWatering, stopWatering } from '@/views/home/commands';
import type { DeviceRecord } from '@/schema/device';
import { ZoneRunTimeModal } from '@/components/sprinkler-timer/zone-run-time-modal';
import type { ZoneParams } from '@/schema/routes';
import { metaWateringStatus } from '@/data/watering-status';
import { countdownText } from '@/components/status/countdown';
import { makeReachable } from '@/views/home/connection/connect';
import { runOf } from '@/data/watering-status/run';
import { useEditedZone } from '@/data/zones';
import { useNow } from '@/components/live';
import { useState } from 'react';
import { useT } from '@/locales/core';

const runTimeModal = 'show-test-runtime';

interface TestProps extends ZoneParams {
  readonly device: DeviceRecord;
}

function ZoneTest({ device, ...shown }: TestProps) {
  const t = useT();
  const zone = useEditedZone(shown);
  // A timer that did not answer may water all the same, and so may one that has not told of the end.
  const [isUnsure, setUnsure] = useState(false);
  const mayWater = isUnsure || (device.status?.run_mode === 'manual' && runOf(device) !== undefined);

  const ask = async () => {
    if (await makeReachable(device.id)) showModal(runTimeModal);
  };
  const test = async (run_time: number) => {
    setUnsure(true);
    setUnsure(!(await startWatering(device.id, [{ station: shown.station, run_time }])));
  };
  const stop = async () => {
    if (await stopWatering(device.id)) setUnsure(false);
  };

  const left = useNow(() => {
    const status = metaWateringStatus(device);
    return status.isWatering ? Math.max(0, status.stationEndTime - Date.now()) : undefined;
  });
  const stopButton = (
    <NavRightButton logId="stop-test" onPress={() => void stop()}>
      {left === undefined || left === 0 ? t('stop') : `${t('stop')} ${countdownText(left)}`}
    </NavRightButton>
  );
  if (left !== undefined) return stopButton;
  return (
    <View style="row">
      {mayWater && stopButton}
      <NavRightButton logId="test" onPress={() => void ask()}>
        {t('test')}
      </NavRightButton>
      <ZoneRunTimeModal
        id={runTimeModal}
        device={device}
        zone={zone}
        header={t('zone.test-time')}
        onPlay={minutes => void test(minutes)}
      />
    </View>
  );
}

/**
 * Waters the zone for a moment, to see which one it is. Whatever the timer waters, and whoever began that, can be
 * stopped here.
 */
export function ZoneTestButton(shown: ZoneParams) {
  const device = useRead(['records', 'devices', shown.device_id]);
  return device && <ZoneTest device={device} {...shown} />;
}
