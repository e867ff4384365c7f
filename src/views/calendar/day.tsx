import { type CalendarDay, dateOfDay, focusDay } from '@/data/calendar';
import { Icon, Pressable, Text, View } from '@/components/core';
import { ProgramDots, WeatherIcon, weatherPicture } from '@/components/svg';
import { findOneProgram, getProgramName } from '@/data/program/queries';
import type { StyleRef } from '@/styles/theme';
import { memo } from 'react';
import { t } from '@/locales/core';

interface DayProps {
  readonly deviceId: string;
  readonly day: CalendarDay;
  /** Of the month, in percent. */
  readonly width: number;
  readonly isToday: boolean;
  readonly isFocused: boolean;
}

const namesOf = (deviceId: string, programs: readonly string[]) =>
  programs
    .map(program =>
      program === 'manual'
        ? t('manual-watering')
        : getProgramName(findOneProgram(deviceId, program) ?? { program }),
    )
    .join(', ');

/** "Thursday, June 18, today, sunny, watered: Lawns". */
function describe({ deviceId, day, isToday }: Pick<DayProps, 'deviceId' | 'day' | 'isToday'>): string {
  const { historicalPrograms: done, futurePrograms: planned, smart, weather } = day;
  return [
    dateOfDay(day.day).toLocaleString({ weekday: 'long', month: 'long', day: 'numeric' }),
    isToday && t('today'),
    weather !== undefined && t(weatherPicture(weather)),
    done.length > 0 && t('calendar.watered', namesOf(deviceId, done)),
    planned.length > 0 && t('calendar.planned', namesOf(deviceId, planned)),
    smart !== undefined && t(smart === 'planned' ? 'smart-watering' : 'calendar.smart-expected'),
  ]
    .filter(Boolean)
    .join(', ');
}

const sign: StyleRef = ['absolute', { top: 4 }];
const cell: StyleRef = ['bg-card', 'border-bottom-1', 'border-bottom-line', { height: 68, minWidth: 0 }];
const focus: StyleRef = ['absolute', 'border-text', { inset: 2, borderWidth: 1.5, borderRadius: 8 }];

const Weather = memo(WeatherIcon);

/** One day: its number, the programs that water, the weather, and a bulb for smart watering. */
export const Day = memo(function Day({ deviceId, day, width, isToday, isFocused }: DayProps) {
  const { historicalPrograms: done, futurePrograms: planned, smart, weather } = day;
  const programs = [...new Set([...done, ...planned])].toSorted();
  return (
    <Pressable
      logId="calendar-day"
      accessibilityRole="radio"
      accessibilityState={{ checked: isFocused }}
      accessibilityLabel={describe({ deviceId, day, isToday })}
      style={[cell, { width: `${width}%` }]}
      onPress={() => focusDay(day.day)}
    >
      {isFocused && <View style={focus} />}
      {smart !== undefined && (
        <View style={[sign, { start: 5 }]}>
          <Icon
            name="lightbulb"
            style={[{ fontSize: 15 }, smart === 'planned' ? 'color-water' : 'color-muted']}
            accessibilityLabel=""
          />
        </View>
      )}
      {weather !== undefined && (
        <View style={[sign, { end: 4 }]}>
          <Weather weather={weather} size={17} />
        </View>
      )}
      <Text
        maxFontSizeMultiplier={1.4}
        style={['fs-17', 'text-center', 'tabular', isToday && ['text-water', 'bold'], { marginTop: 6 }]}
      >
        {dateOfDay(day.day).day}
      </Text>
      <View style={['absolute', { bottom: 9, start: 0, end: 0 }]}>
        <ProgramDots programs={programs} />
      </View>
    </Pressable>
  );
});
