import { Circle, G, Line } from 'react-native-svg';
import { type PanEvent, usePan } from '../touch/pan-responder';
import { Ring, type RingStyle, ringStyle } from './ring';
import { type Turn, openAt, snapTo, turnTo } from './turn';
import { cartesianToPolarDegrees, polarDegreesToCartesian } from '@/util/geometry';
import { View } from '../view';
import { useLiveState } from '../hooks/live-state';
import { useTheme } from '@/styles/core';

interface CircleSliderProps extends RingStyle {
  /** Where the ring opens. From then on the finger turns it. */
  readonly degrees?: number;
  readonly rotations?: number;
  readonly maxRotations?: number;
  /** The angle between two places where the ring comes to rest. */
  readonly snapToNearest?: number;
  /** While the finger moves. */
  readonly onChange?: (turn: Turn) => void;
  /** Once the finger has left. */
  readonly didChange?: (turn: Turn) => void;
}

interface HandleProps extends Required<RingStyle> {
  readonly degrees: number;
}

/** The round end of the arc, with a line across it to take hold of; an empty ring has it at its top. */
function Handle({ radius, strokeWidth, degrees }: HandleProps) {
  const { colors } = useTheme();
  const { x, y } = polarDegreesToCartesian(radius, degrees);
  const length = 0.45 * strokeWidth;
  return (
    <G transform={`translate(${x} ${y}) rotate(${degrees})`}>
      <Circle r={strokeWidth / 2 - 1} fill={colors['water-fill']} />
      <Line y1={-length / 2} y2={length / 2} stroke={colors.white} strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}

/** A ring that people turn with a finger, as many times around as it allows. */
export function CircleSlider({
  radius = ringStyle.radius,
  strokeWidth = ringStyle.strokeWidth,
  degrees = 90,
  rotations = 0,
  maxRotations = 1,
  snapToNearest = 0.1,
  onChange,
  didChange,
}: CircleSliderProps) {
  const [turn, currentTurn, setTurn] = useLiveState(() => openAt({ degrees, rotations }, maxRotations));
  const pan = usePan({
    onMove: ({ x, y, width, height }: PanEvent) => {
      const finger = cartesianToPolarDegrees({ x: x - width / 2, y: y - height / 2 });
      setTurn(turnTo(currentTurn(), finger, maxRotations), onChange);
    },
    onMoveEnd: () => setTurn(snapTo(currentTurn(), snapToNearest), didChange),
  });
  return (
    <View {...pan} style={['w-100%', 'ar-1', 'drag-area']}>
      <Ring radius={radius} strokeWidth={strokeWidth} degrees={turn.degrees}>
        <Handle radius={radius} strokeWidth={strokeWidth} degrees={turn.degrees} />
      </Ring>
    </View>
  );
}
