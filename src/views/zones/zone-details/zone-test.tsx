/*
 * Puts a test button and a stop button in the navigation bar. Testing makes the device reachable,
 * asks for the minutes and then starts the water; while the timer waters, a stop button with a
 * countdown takes the place of everything else. The live watering status decides which of these is
 * shown.
 */
import { NavRightButton, View } from '@/components/core';
import { closeModal, showModal, useRead, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { ZoneParams } from '@/schema/routes';
import { ZoneRunTimeModal } from '@/components/sprinkler-timer/zone-run-time-modal';
import { countdownText } from '@/components/status/countdown';
import { makeReachable } from '@/views/home/connection/connect';
import { mayControl } from '@/data/device/access';
import { metaWateringStatus } from '@/data/watering-status';
import { useAskedZone } from '../shown-zone';
import { useEditedZone } from '@/data/zones';
import { useEffect } from 'react';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';
import { useTestWater } from '../use-test-water';

const runTimeModal = 'show-test-runtime';

interface TestProps extends ZoneParams {
  readonly device: DeviceRecord;
}

function ZoneTest({ device, ...shown }: TestProps) {
  const t = useT();
  const zone = useEditedZone(shown);
  const { mayWater, start, stop } = useTestWater(device);
  const ask = async () => {
    // The minutes are asked for only after the device was reached, so nobody chooses a time for a
    // timer that can't start.
    if (await makeReachable(device.id)) showModal(runTimeModal);
  };
  // Undefined means that nothing is watering, while 0 means a run whose end has passed but which
  // is still reported. A station ending 5,000 ms from now gives 5,000; one that ended 200 ms ago
  // gives 0, and the button then shows no countdown.
  const left = useNow(now => {
    const status = metaWateringStatus(device, now);
    return status.isWatering ? Math.max(0, status.stationEndTime - now) : undefined;
  });
  const isWatering = left !== undefined;
  const mayTest = useTracked(() => mayControl(device));
  // Who still chooses the minutes can't test any more: the question shall not come back after the run.
  useEffect(() => {
    if (isWatering) closeModal(runTimeModal);
  }, [isWatering]);
  const stopButton = (
    <NavRightButton logId="stop-test" onPress={() => void stop()}>
      {left === undefined || left === 0 ? t('stop') : `${t('stop')} ${countdownText(left)}`}
    </NavRightButton>
  );
  // Checked before the zone, so that a run can be stopped even when the zone asked for isn't
  // found.
  if (left !== undefined) return stopButton;
  // While mayWater holds, stop is offered although the status doesn't show a run.
  if (zone === undefined) return mayWater && stopButton;
  return (
    <View style="row">
      {mayWater && stopButton}
      {mayTest && (
        <NavRightButton logId="test" onPress={() => void ask()}>
          {t('test')}
        </NavRightButton>
      )}
      <ZoneRunTimeModal
        id={runTimeModal}
        device={device}
        zone={zone}
        header={t('zone.test-time')}
        onPlay={minutes => void start(shown.station, minutes)}
      />
    </View>
  );
}

/**
 * Waters the zone for a moment, to see which one it is. Whatever the timer waters, and whoever began that, can be
 * stopped here.
 */
export function ZoneTestButton(asked: Partial<ZoneParams>) {
  const shown = useAskedZone(asked);
  // Without a device record there is no button at all, so ZoneTest can rely on having one.
  const device = useRead(['records', 'devices', shown.device_id]);
  return device && <ZoneTest device={device} {...shown} />;
}
