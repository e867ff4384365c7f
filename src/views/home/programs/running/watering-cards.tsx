/*
 * Draws the run in progress as one card. The device record is looked up by id, its watering status
 * is worked out from it, and the card appears only while that status says it is watering. Device
 * and run then go together to each part of the card, so all parts speak of the same moment.
 */
import { CurrentZone, type RunProps } from './current-zone';
import { RainNotice, RunTimes, ZoneType } from './run-facts';
import { Text, View } from '@/components/core';
import { read, useRead, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { ProgramCircle } from '@/components/svg';
import { deviceIsa } from '@/models/device-models';
import { humanizeDuration } from '@/util/time';
import { runningProgramName } from '../../watering/program-name';
import { useIsShown } from '@/components/impl/shown';
import { useT } from '@/locales/core';
import { useWateringStatus } from '@/data/watering-status';

/** Where programs may overlap, a controller tells of its run on a card in place of the dial. */
export const isShownAsCards = (device: DeviceRecord): boolean =>
  read('config.overlap-enabled?') === true && deviceIsa(device, 'device-model/jnv');

/**
 * Both switches are off unless asked for: a plain card has no heading, and its zone is told not to
 * open the run. The card for a run in progress turns both on.
 */
interface RunCardProps extends RunProps {
  readonly opensRun?: boolean;
  readonly title?: boolean;
}

/**
 * The heading draws on two sources: name and sign come from the device, the total length from the
 * run, where it is counted in minutes.
 */
function RunTitle({ device, run }: RunProps) {
  const t = useT();
  const name = useTracked(() => runningProgramName(device));
  return (
    <View style={['row', 'align-center', { gap: 12 }]}>
      <View style="flex-1">
        <Text accessibilityRole="header" logId="program-name" style={['h1', 'text-left']}>
          {name}
        </Text>
        <Text style="text-muted">{t('total-runtime', humanizeDuration({ minutes: run.totalRuntime }))}</Text>
      </View>
      <ProgramCircle program={device.status?.watering_status?.program} />
    </View>
  );
}

/** What waters now, first the zone and how far it is. */
export const RunCard = ({ title = false, opensRun = false, ...props }: RunCardProps) => (
  <View style={['card', { gap: 16 }]}>
    {title && <RunTitle {...props} />}
    <CurrentZone {...props} opensRun={opensRun} />
    <RainNotice {...props} />
    <RunTimes {...props} />
    <ZoneType {...props} />
  </View>
);

interface WateringCardsProps {
  readonly deviceId: string;
}

/**
 * This is a component of its own because the status hook needs a device, and hooks cannot be
 * called on a condition. The parent mounts it once the record exists.
 */
function Run({ device }: Pick<RunProps, 'device'>) {
  const run = useWateringStatus(device, useIsShown());
  // When nothing is being watered this gives false, which React draws as nothing.
  return run.isWatering && <RunCard title opensRun device={device} run={run} />;
}

/** The run in progress of a controller. */
export function WateringCards({ deviceId }: WateringCardsProps) {
  const device = useRead(['records', 'devices', deviceId]);
  return device && <Run device={device} />;
}
