import { type CalendarDay, describeCalendarMonth, monthWatering } from '@/data/calendar';
import { describeDay, programNames } from './spoken-day';
import { readDevice, useTracked } from '@/db/core';
import { Day } from './day';
import type { DeviceRecord } from '@/schema/device';
import { View } from '@/components/core';
import { memo } from 'react';
import { todayAt } from '@/util/wall-clock';
import { useFocusedDay } from './focused-day';
import { useT } from '@/locales/core';

/** A column gets a little less than a seventh, so that rounding never pushes a Saturday into the next row. */
const columnWidth = 14.285;

interface DaysProps {
  readonly device: DeviceRecord;
  readonly days: readonly CalendarDay[];
  readonly firstColumn: number;
  readonly today: number;
}

/**
 * The days in rows of a week. They are told apart by their dates, so that another month moves them and changes
 * only what is different there.
 */
const Days = memo(function Days({ device, days, firstColumn, today }: DaysProps) {
  const focused = useFocusedDay(device.id);
  const names = useTracked(() => programNames(device.id));
  const t = useT();
  return (
    <View accessibilityRole="radiogroup" style={['row', 'wrap']}>
      <View style={{ width: `${firstColumn * columnWidth}%` }} />
      {days.map((day, index) => (
        <Day
          key={index}
          day={day}
          number={index + 1}
          width={columnWidth}
          label={describeDay(day, { t, names, isToday: day.day === today })}
          isToday={day.day === today}
          isFocused={day.day === focused}
        />
      ))}
    </View>
  );
});

interface MonthProps {
  readonly device: DeviceRecord;
  readonly firstDay: number;
  /** What has ended by then is not planned any more. */
  readonly now: number;
}

export const Month = memo(function Month({ device, firstDay, now }: MonthProps) {
  const days = useTracked(() => monthWatering(readDevice(device.id), firstDay, now));
  const { firstColumn } = describeCalendarMonth(firstDay);
  return <Days device={device} days={days} firstColumn={firstColumn} today={todayAt(device)} />;
});
