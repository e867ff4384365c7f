import { type CalendarDay, focusDay } from '@/data/calendar';
import { Icon, Pressable, Text, View } from '@/components/core';
import { ProgramDots, WeatherIcon } from '@/components/svg';
import type { StyleRef } from '@/styles/theme';
import { memo } from 'react';

interface DayProps {
  readonly day: CalendarDay;
  /** The day's number in its month. */
  readonly number: number;
  /** What a screen reader says. */
  readonly label: string;
  /** The day's share of the month's width, in percent. */
  readonly width: number;
  readonly isToday: boolean;
  readonly isFocused: boolean;
}

const cell: StyleRef = ['bg-card', 'border-bottom-1', 'border-bottom-line', { height: 68, minWidth: 0 }];
const focus: StyleRef = ['absolute', 'border-text', { inset: 2, borderWidth: 1.5, borderRadius: 8 }];
const weatherPlace: StyleRef = ['absolute', { top: 4, end: 4 }];
const bulbPlace: StyleRef = ['absolute', { top: 4, start: 5, fontSize: 15 }];
const dotsPlace: StyleRef = ['absolute', { bottom: 9, start: 0, end: 0 }];

// Another month changes only some of what its days show.
const Weather = memo(WeatherIcon);
const Dots = memo(ProgramDots);

const DayNumber = memo(function DayNumber({ number, isToday }: Pick<DayProps, 'number' | 'isToday'>) {
  return (
    <Text
      maxFontSizeMultiplier={1.4}
      style={['fs-17', 'text-center', 'tabular', 'mt-7', isToday && ['text-water', 'bold']]}
    >
      {number}
    </Text>
  );
});

/** One day: its number, the programs that water, the weather, and a bulb for smart watering. */
export const Day = memo(function Day({ day, number, label, width, isToday, isFocused }: DayProps) {
  const { programs, smart, weather } = day;
  return (
    <Pressable
      logId="calendar-day"
      accessibilityRole="radio"
      accessibilityState={{ checked: isFocused }}
      accessibilityLabel={label}
      style={[cell, { width: `${width}%` }]}
      onPress={() => focusDay(day.day)}
    >
      {isFocused && <View style={focus} />}
      {smart !== undefined && (
        <Icon
          name="lightbulb"
          style={[bulbPlace, smart === 'planned' ? 'color-water' : 'color-muted']}
          accessibilityLabel=""
        />
      )}
      {weather !== undefined && <Weather weather={weather} size={17} style={weatherPlace} />}
      <DayNumber number={number} isToday={isToday} />
      <Dots programs={programs} style={dotsPlace} />
    </Pressable>
  );
});
