import { type ProgramRef, programSign } from './program-sign';
import { Circle } from './circle-button';
import { Circle as Dot } from 'react-native-svg';
import { Icon } from '../../icon';
import type { StyleRef } from '@/styles/theme';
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

interface ProgramDotProps {
  readonly program: ProgramRef;
  readonly cx?: number;
  readonly cy?: number;
  readonly r?: number;
}

/** The program's colour as a dot in a drawing. */
export const ProgramDot = ({ program, cx = 0, cy = 0, r = 4 }: ProgramDotProps) => (
  <Dot cx={cx} cy={cy} r={r} fill={useTheme().colors[programSign(program).color]} />
);
