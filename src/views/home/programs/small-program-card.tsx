/*
 * Puts one program on a narrow card for the grid, with the day and the clock times above the name
 * and the short extent. A press opens the same details as the wide card does, through the function
 * shared with it.
 */
import { Pressable, Text, View } from '@/components/core';
import { type ProgramCardProps, showProgram } from './next-program-card';
import { format, setZone } from '@/util/time';
import { ProgramCircle } from '@/components/svg';
import { extentOf } from './program-texts';
import { formatDay } from '@/data/next-start-time';
import { getProgramName } from '@/data/program';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** A program on half the width, for controllers that have many: first when it starts, then what it is. */
export function SmallProgramCard({ device, next }: ProgramCardProps) {
  const t = useT();
  // The base width grows with the text. At a scale of 1.4 it is 210 instead of 150, so two cards
  // with the gap of 12 need 432 instead of 312, and a narrow window puts them below each other.
  // Until the dimensions are known, the scale is 1.
  const { fontScale = 1 } = useRead('system.dimensions') ?? {};
  // Start and end are both put in the zone of the device, not of the phone.
  const clock = (moment: number) => format(setZone(moment, device), 't');
  return (
    <Pressable
      fades
      logId="next-program"
      onPress={() => showProgram(next)}
      style={['card', 'justify-start', { gap: 8, padding: 12, flexGrow: 1, flexBasis: 150 * fontScale }]}
    >
      <View style={['row', 'align-center', { gap: 10 }]}>
        <ProgramCircle program={next.program} />
        <View style="flex-1">
          <Text style={['fs-13', 'text-muted']}>{formatDay(device, next.start)}</Text>
          <Text style={['h2', 'tabular']}>{clock(next.start)}</Text>
          <Text style={['fs-13', 'text-muted', 'tabular']}>{t('programs.until', clock(next.end))}</Text>
        </View>
      </View>
      <View>
        <Text style="semibold">{getProgramName(next.program)}</Text>
        <Text style={['fs-13', 'text-muted']}>{extentOf(next, device, true)}</Text>
      </View>
    </Pressable>
  );
}
