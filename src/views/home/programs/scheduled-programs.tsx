import { Text, View } from '@/components/core';
import { useT } from '@/locales/core';

interface ScheduledProgramsProps {
  readonly deviceId: string;
}

/** What the timer waters next. It stands there while the timer is reached, switched on and not watering. */
export function ScheduledPrograms(_props: ScheduledProgramsProps) {
  const t = useT();
  return (
    <View style="card">
      <Text>{t('not-here-yet.programs')}</Text>
    </View>
  );
}
