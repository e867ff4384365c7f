import type { RunInProgress, StationArc } from '@/data/watering-status';
import Svg, { Circle, G, Path, Text } from 'react-native-svg';
import { colorOf, numberedArcs, placeOf, progressOf } from './arcs';
import { arcPath } from '../svg/arc-path';
import { memo } from 'react';
import { polarDegreesToCartesian } from '@/util/geometry';
import { useTheme } from '@/styles/core';

/** The dial's measures. Its drawing is 320 wide and takes the size of its place. */
const ring = { radius: 121, width: 22 };
const numbers = { radius: 147, size: 12, room: 10 };
/** How much of the dial's width the picture in its middle has. */
export const centerShare = (2 * (ring.radius - ring.width / 2 - 9)) / 320;

interface StationsProps {
  readonly stations: readonly StationArc[];
}

/** Where each station starts, in the order of the run; it stays as it is while the run goes on. */
const Stations = memo(function Stations({ stations }: StationsProps) {
  const { colors } = useTheme();
  return (
    <>
      <G stroke={colors.track} strokeWidth={ring.width}>
        {stations.map((arc, index) => {
          const { from, to } = placeOf(arc);
          return <Path key={index} d={arcPath(ring.radius, from, to)} />;
        })}
      </G>
      {numberedArcs(stations, numbers.room).map(({ station, startDegrees }) => {
        const { x, y } = polarDegreesToCartesian(numbers.radius, startDegrees);
        return (
          <G key={startDegrees} transform={`translate(${x} ${y})`}>
            <Circle r={numbers.size} stroke={colors.muted} strokeWidth={1} />
            <Text y={5} fontSize={14} fontWeight="600" textAnchor="middle" fill={colors.muted}>
              {station}
            </Text>
          </G>
        );
      })}
    </>
  );
});

/** The run as a ring: an arc for each station, which fills while it waters. */
export function DialRing({ status }: { readonly status: RunInProgress | undefined }) {
  const { colors } = useTheme();
  const hasTime = status !== undefined && status.totalRuntime > 0;
  return (
    <Svg width="100%" height="100%" viewBox="-160 -160 320 320" fill="none">
      {hasTime && status.stations.length > 1 ? (
        <Stations stations={status.stations} />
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
