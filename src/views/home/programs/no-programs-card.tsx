/*
 * Fills the place of the next program when there is none to show. One card is for programs that
 * are known with none coming up, the other for programs that could not be had. Both hand a
 * sentence and a press action to the same inner card: the first opens the programs, the second
 * tries to load them again.
 */
import { Icon, SpokenText, View, useLoadAgain } from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import { HomeScreenCard } from './home-screen-card';
import { Picture } from '@/components/art/picture';
import type { ReactNode } from 'react';
import { hasNewerProgram } from '@/data/zones/programs';
import { mayControl } from '@/data/device/access';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface NothingNextProps {
  readonly logId: string;
  /**
   * Undefined counts as left out and brings the default picture, so a caller can pass its own sign
   * on a condition.
   */
  readonly sign?: ReactNode;
  readonly onPress: () => void;
  readonly children: string;
}

/** Stands where the next program would. */
function NothingNext({ sign = <Picture name="programs" size={56} />, children, ...card }: NothingNextProps) {
  const t = useT();
  return (
    <HomeScreenCard title={t('scheduled-programs')} {...card}>
      <View style={['row', 'align-center', { gap: 12 }]}>
        {sign}
        <SpokenText style={['base-text', 'flex-1']}>{children}</SpokenText>
      </View>
    </HomeScreenCard>
  );
}

interface DeviceProps {
  readonly device: DeviceRecord;
}

/** Smart watering decides by itself when there is something to do. */
const isLeftToSmartWatering = ({ zones = [], status }: DeviceRecord) =>
  status?.run_mode === 'auto' && zones.some(zone => zone.smart_watering_enabled);

const smartSign = <Icon name="lightbulb" style={['icon-fs-50', 'color-water']} accessibilityLabel="" />;

/** Nothing is going to be watered. */
export function NoProgramsCard({ device }: DeviceProps) {
  const t = useT();
  const isSmart = isLeftToSmartWatering(device);
  const mayPlan = useTracked(() => mayControl(device));
  const isOfNewerKind = useTracked(() => hasNewerProgram(device.id));
  // This is the last resort of three texts. A newer kind of program goes before smart watering,
  // and smart watering before this one. The sign looks at smart watering alone, so a device with
  // both shows the lightbulb beside the text about the newer kind.
  const none = mayPlan ? 'programs.no-programs-scheduled' : 'icon.no-programs-scheduled';
  return (
    <NothingNext
      logId="no-programs"
      sign={isSmart ? smartSign : undefined}
      onPress={() => navigate('programs.core')}
    >
      {t(isOfNewerKind ? 'programs.newer-kind' : isSmart ? 'programs.no-smart-program' : none)}
    </NothingNext>
  );
}

/** The cloud has not given the programs, and the phone has kept none: there may well be some. */
export function UnknownProgramsCard({ device }: DeviceProps) {
  // The words and the press action come from one hook, so they belong to the same attempt.
  const [text, load] = useLoadAgain('sprinkler_timer_programs', device.id);
  return (
    <NothingNext logId="load-programs" onPress={load}>
      {text}
    </NothingNext>
  );
}
