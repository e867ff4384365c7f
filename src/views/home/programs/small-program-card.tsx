import { Pressable, Text, View } from '@/components/core';
import { format, setZone } from '@/util/time';
import { type ProgramCardProps, openProgram } from './next-program-card';
import { ProgramCircle } from '@/components/svg';
import { extentOf } from './program-texts';
import { formatDayAndTime } from '@/data/next-start-time';
import { getProgramName } from '@/data/program';
import { useT } from '@/locales/core';

/** A program on half the width, for controllers that have many. */
export function SmallProgramCard({ device, next }: ProgramCardProps) {
  const t = useT();
  return (
    <Pressable
      fades
      logId="next-program"
      onPress={() => openProgram(next)}
      style={['card', 'justify-start', { gap: 4, flexGrow: 1, flexBasis: 150 }]}
    >
      <View style={['row', 'align-center', { gap: 8 }]}>
        <ProgramCircle program={next.program} size={28} />
        <Text style={['h2', 'flex-1']}>{getProgramName(next.program)}</Text>
      </View>
      <Text style="semibold">{formatDayAndTime(device, next.start)}</Text>
      <Text style="text-muted">{t('programs.until', format(setZone(next.end, device), 't'))}</Text>
      <Text style="text-muted">{extentOf(next, device)}</Text>
    </Pressable>
  );
}
