import { CurrentZone, type RunProps } from './current-zone';
import { RainNotice, RunTimes, ZoneType } from './run-facts';
import { Text, View } from '@/components/core';
import { read, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { ProgramCircle } from '@/components/svg';
import { deviceIsa } from '@/models/device-models';
import { humanizeDuration } from '@/util/time';
import { runningProgramName } from './program-name';
import { useRun } from '@/components/live';
import { useT } from '@/locales/core';

/** Where programs may overlap, a controller tells of its run on a card in place of the dial. */
export const isShownAsCard = (device: DeviceRecord): boolean =>
  read('config.overlap-enabled?') === true && deviceIsa(device, 'device-feature/overlapping-programs');

function RunTitle({ device }: Pick<RunProps, 'device'>) {
  const name = useTracked(() => runningProgramName(device));
  return (
    <View style={['row', 'align-center', { gap: 10 }]}>
      <ProgramCircle program={device.status?.watering_status?.program} size={30} />
      <Text accessibilityRole="header" logId="program-name" style={['h2', 'flex-1']}>
        {name}
      </Text>
    </View>
  );
}

function RunLength({ run }: Pick<RunProps, 'run'>) {
  const t = useT();
  return (
    <Text style="text-muted">{t('total-runtime', humanizeDuration({ minutes: run.totalRuntime }))}</Text>
  );
}

interface RunCardProps extends RunProps {
  /** Alone on home the card also says what the run is called, and leads to all its zones. */
  readonly alone?: boolean;
}

/** What waters now, first the zone and how far it is. */
export const RunCard = ({ alone = false, ...props }: RunCardProps) => (
  <View style={['card', { gap: 12 }]}>
    {alone && <RunTitle {...props} />}
    <CurrentZone {...props} opensRun={alone} />
    <RainNotice {...props} />
    <RunTimes {...props} />
    <View>
      {alone && <RunLength {...props} />}
      <ZoneType {...props} />
    </View>
  </View>
);

/** The run in progress of a controller. */
export function WateringCard({ device }: Pick<RunProps, 'device'>) {
  const run = useRun(device);
  return run.isWatering && <RunCard alone device={device} run={run} />;
}
