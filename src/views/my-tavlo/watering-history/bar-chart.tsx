/*
 * Draws a bar chart of paired amounts: a fixed axis at the left, a plot that scrolls sideways and
 * a legend below. BarChart first measures its own width; from that and the largest amount, the
 * geometry helpers give the width of a group, the place of its bars and the top of the axis, which
 * numbers, grid lines and bars share. Labels, values and colors go by the same index, 0 for the
 * year before and 1 for the current one. To a screen reader the chart is one adjustable control,
 * and useSpoken puts the chosen group into words.
 */
import { ScrollView, Text, View } from '@/components/core';
import Svg, { G, Line, Rect, Text as SvgText } from 'react-native-svg';
import { axisLabel, barsIn, chart, getYScale, groupWidth } from './bar-geometry';
import { useT, wholeNumber } from '@/locales/core';
import type { ChartGroup } from '@/data/watering-history/chart';
import { adjustable } from '@/components/touch/adjustable';
import { clamp } from '@/util/math';
import { useState } from 'react';
import { useTheme } from '@/styles/core';

const labelSize = 12;
const nameSize = 10;
const nameGap = 4;
/**
 * Room for two lines of text below the bars: 12 + 10 + 12 = 34. The baseline of a name lies at 15
 * + 151 + 12 + 10 + 7 = 195, just inside the height of 200, so larger text needs a larger foot.
 */
const footHeight = labelSize + nameSize + 12;
/**
 * 200 - 15 - 34 = 151 points are left for the bars. The space above them keeps the topmost number
 * of the axis from being cut off.
 */
const plotHeight = chart.height - chart.top - footHeight;
const axisWidth = 34;

/** As much of a name as fits below its bars. */
function short(name: string, room: number): string {
  // Reckons 4.8 points for a character of this size. A room of 42 gives 8 characters: a name of 8
  // stays whole, a longer one keeps 7 and gets the ellipsis as its eighth.
  const most = Math.floor(room / 4.8);
  return name.length > most ? `${name.slice(0, most - 1).trimEnd()}…` : name;
}

interface BarChartProps {
  readonly groups: readonly ChartGroup[];
  /** Says what each of the two bars of a group stands for. */
  readonly labels: readonly [earlier: string, current: string];
  readonly unit: string;
  /**
   * The least width of a group, in points; below it the groups scroll instead of shrinking
   * further.
   */
  readonly minimumWidth?: number | undefined;
}

/**
 * The order matters: the first look is for the earlier year, the second for the current one, and
 * both the legend and the bars pick theirs by index.
 */
const useColors = () => {
  const { colors } = useTheme();
  return [
    { fill: colors.track, stroke: colors.muted },
    { fill: colors['water-fill'], stroke: colors['water-fill'] },
  ] as const;
};

function Legend({ labels }: Pick<BarChartProps, 'labels'>) {
  const colors = useColors();
  return (
    <View aria-hidden style={['row', 'justify-center', { gap: 20 }]}>
      {labels.map((label, series) => (
        <View key={label} style={['row', 'align-center', { gap: 7 }]}>
          <View
            style={{
              width: 12,
              height: 14,
              borderRadius: 3,
              borderWidth: 1,
              backgroundColor: colors[series]?.fill,
              borderColor: colors[series]?.stroke,
            }}
          />
          <Text style="fs-13">{label}</Text>
        </View>
      ))}
    </View>
  );
}

/** What a screen reader says of a group: the year itself first, and what it is compared with. */
function useSpoken({ labels, unit }: BarChartProps) {
  const t = useT();
  return (group: ChartGroup | undefined) => {
    if (group === undefined) return t('no-watering');
    const { label, name, values } = group;
    const [earlier, current] = values;
    // The name is optional, so the parts are filtered before they are joined; a label without a
    // name leaves no stray space.
    const place = [label, name].filter(part => part !== undefined).join(' ');
    const now = `${wholeNumber(current)} ${unit}`;
    // The year before is mentioned only if it rounds to at least 1: an amount of 0.4 would
    // otherwise be read out as a comparison with nothing.
    const before = Math.round(earlier) > 0 ? `, ${labels[0]}: ${wholeNumber(earlier)} ${unit}` : '';
    return `${place}: ${now}${before}`;
  };
}

/** Bars side by side: the water of each part of a period, and that of the year before. */
export function BarChart(props: BarChartProps) {
  const { groups, labels, unit, minimumWidth = 18 } = props;
  const { colors } = useTheme();
  const looks = useColors();
  const spoken = useSpoken(props);
  // Stays 0 until the first layout. The plot is not drawn before that, as the width of its groups
  // would come from a negative room.
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);

  // The 0 keeps the maximum finite when there are no groups. getYScale answers 5 for it, so
  // dividing by the top is possible in any case.
  const top = getYScale(Math.max(0, ...groups.flatMap(({ values }) => values)));
  const group = groupWidth(width - axisWidth, groups.length, minimumWidth);
  const { bar, offset } = barsIn(group, labels.length);
  // Six heights for five intervals, from 0 at the top down to 151 at the base line. The axis
  // counts its numbers down in the same order, and the last line is the solid one.
  const lines = Array.from({ length: chart.lines + 1 }, (_, i) => (i * plotHeight) / chart.lines);
  // Another date can bring fewer groups while the state keeps its old position, so it is clamped
  // on each render. Without groups the lookup finds undefined, and useSpoken says that there was
  // no watering.
  const position = clamp(current, 0, groups.length - 1);
  const text = { fill: colors.muted, fontSize: labelSize } as const;
  // On the smallest phones the days of a week would run together.
  const longest = Math.max(1, ...groups.map(({ label }) => label.length));
  // Reckons 0.53 of the font size for a character and leaves 4 points free. In a group of 30,
  // labels of 5 characters get 26 / 2.65 = 9.8; those of 3 would get 16.4 and are held at 12.
  const fontSize = clamp((group - 4) / (0.53 * longest), 9, labelSize);

  return (
    <View style={{ gap: 12 }}>
      <View aria-hidden style={['row', 'left-to-right']}>
        <Text style="caption">{unit}</Text>
      </View>
      <View
        {...adjustable({
          value: position,
          minimum: 0,
          maximum: groups.length - 1,
          step: 1,
          text: spoken(groups[position]),
          onChange: setCurrent,
        })}
        accessibilityLabel={useT()('watering-history')}
        onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}
        style={['row', 'left-to-right', { height: chart.height }]}
      >
        <Svg width={axisWidth} height={chart.height} style={{ flexShrink: 0 }}>
          {lines.map((y, line) => (
            <SvgText key={y} {...text} x={axisWidth - 8} y={chart.top + y + 4} textAnchor="end">
              {axisLabel(top - (line * top) / chart.lines)}
            </SvgText>
          ))}
        </Svg>
        {width > 0 && (
          <ScrollView horizontal focusable showsHorizontalScrollIndicator={false}>
            <Svg width={Math.max(groups.length * group, width - axisWidth)} height={chart.height}>
              <G y={chart.top}>
                {lines.map((y, line) => (
                  <Line
                    key={y}
                    x1={0}
                    x2="100%"
                    y1={y}
                    y2={y}
                    stroke={colors.line}
                    strokeDasharray={line < chart.lines ? '6,7' : undefined}
                  />
                ))}
                {groups.map(({ label, name, values }, index) => (
                  <G key={index} x={index * group}>
                    {values.map((value, series) => {
                      // With a top of 50, an amount of 30 gives 0.6 * 151 = 90.6, so 90 points,
                      // and the bar starts at y = 61. An amount worth less than one point gets no
                      // visible bar.
                      const height = Math.floor((value / top) * plotHeight);
                      return (
                        <Rect
                          key={labels[series]}
                          {...looks[series]}
                          x={offset + series * (bar + chart.gap)}
                          y={plotHeight - height}
                          width={bar}
                          height={height}
                          rx={Math.min(3, height / 2)}
                        />
                      );
                    })}
                    <SvgText
                      {...text}
                      fontSize={fontSize}
                      fill={colors.text}
                      fontWeight="600"
                      x={group / 2}
                      y={plotHeight + labelSize + 4}
                      textAnchor="middle"
                    >
                      {label}
                    </SvgText>
                    {name !== undefined && (
                      <SvgText
                        {...text}
                        fontSize={nameSize}
                        x={group / 2}
                        y={plotHeight + labelSize + nameSize + 7}
                        textAnchor="middle"
                      >
                        {short(name, group - nameGap)}
                      </SvgText>
                    )}
                  </G>
                ))}
              </G>
            </Svg>
          </ScrollView>
        )}
      </View>
      <Legend labels={labels} />
    </View>
  );
}
