import type { RunInProgress, StationArc } from '@/data/watering-status';
import Svg, { Circle, G, Path, Text } from 'react-native-svg';
import { colorOf, numberedArcs, placeOf, progressOf } from './arcs';
import { arcPath } from '../dials/arc-path';
import { memo } from 'react';
import { polarDegreesToCartesian } from '@/util/geometry';
import { useTheme } from '@/styles/core';

/** The dial's measures. Its drawing is 320 wide and takes the size of its place. */
const ring = { radius: 121, width: 22 };
const numbersRadius = 147;

/** The numbers stay as large as small print on a small dial, where they stand without a circle. */
function numbersOn(width: number) {
  const fontSize = Math.min(26, Math.max(14, (12 * 320) / width));
  return { fontSize, hasCircle: fontSize < 17, room: fontSize * 0.7 };
}

/** How much of the dial's width the picture in its middle has. */
export const centerShare = (2 * (ring.radius - ring.width / 2 - 9)) / 320;

interface StationsProps {
  readonly stations: readonly StationArc[];
  /** The width of the dial as it is shown. */
  readonly width: number;
}

/** Where each station starts, in the order of the run; it stays as it is while the run goes on. */
const Stations = memo(function Stations({ stations, width }: StationsProps) {
  const { colors } = useTheme();
  const { fontSize, hasCircle, room } = numbersOn(width);
  return (
    <>
      <G stroke={colors.track} strokeWidth={ring.width}>
        {stations.map((arc, index) => {
          const { from, to } = placeOf(arc);
          return <Path key={index} d={arcPath(ring.radius, from, to)} />;
        })}
      </G>
      {numberedArcs(stations, room).map(({ station, startDegrees }) => {
        const { x, y } = polarDegreesToCartesian(numbersRadius, startDegrees);
        return (
          <G key={startDegrees} transform={`translate(${x} ${y})`}>
            {hasCircle && <Circle r={12} stroke={colors.muted} strokeWidth={1} />}
            <Text
              y={0.36 * fontSize}
              fontSize={fontSize}
              fontWeight="600"
              textAnchor="middle"
              fill={colors.muted}
            >
              {station}
            </Text>
          </G>
        );
      })}
    </>
  );
});

interface DialRingProps extends Pick<StationsProps, 'width'> {
  readonly status: RunInProgress | undefined;
}

/** The run as a ring: an arc for each station, which fills while it waters. */
export function DialRing({ status, width }: DialRingProps) {
  const { colors } = useTheme();
  const hasTime = status !== undefined && status.totalRuntime > 0;
  return (
    <Svg width="100%" height="100%" viewBox="-160 -160 320 320" fill="none">
      {hasTime && status.stations.length > 1 ? (
        <Stations stations={status.stations} width={width} />
      ) : (
        <Circle r={ring.radius} stroke={colors.track} strokeWidth={ring.width} />
      )}
      {hasTime &&
        status.stations.map((arc, index) => {
          const { from, to } = progressOf(arc, status);
          const color = colors[colorOf(arc.station, status)];
          const path = arcPath(ring.radius, from, to);
          return <Path key={index} d={path} stroke={color} strokeWidth={ring.width} />;
        })}
    </Svg>
  );
}
