import { type ProgramRef, programSign } from './program-sign';
import { Circle } from './circle-button';
import { Icon } from '../icons/icon';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { useTheme } from '@/styles/core';

interface ProgramCircleProps {
  readonly program: ProgramRef;
  readonly size?: number;
  readonly style?: StyleRef;
}

/** The program's sign: its letter on its colour, a bulb for smart watering, a hand for watering by hand. */
export function ProgramCircle({ program, size = 36, style }: ProgramCircleProps) {
  const { color, text, icon } = programSign(program);
  const ink = color === 'transparent' ? 'text-text' : 'text-white';
  return (
    <Circle size={size} style={[`bg-${color}`, ink, 'bold', style]}>
      {icon === undefined ? text : <Icon name={icon} style={[ink, { fontSize: 0.6 * size }]} />}
    </Circle>
  );
}

interface ProgramDotsProps {
  readonly programs: readonly ProgramRef[];
  readonly size?: number;
  readonly style?: StyleRef;
}

/** The colours of some programs side by side. Six have room: of more, the last one takes the last place. */
export function ProgramDots({ programs, size = 7, style }: ProgramDotsProps) {
  const { scheme } = useTheme();
  const shown = programs.length > 6 ? [...programs.slice(0, 5), programs.at(-1)] : programs;
  const edge = scheme === 'dark' ? (['border-1', 'border-text'] as const) : undefined;
  return (
    <View style={['row', 'center-center', { gap: shown.length > 4 ? 1 : 3, height: size }, style]}>
      {shown.map((program, place) => (
        <View
          key={place}
          style={['r-50', edge, `bg-${programSign(program).color}`, { width: size, height: size }]}
        />
      ))}
    </View>
  );
}
