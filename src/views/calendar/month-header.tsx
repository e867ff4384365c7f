/*
 * Shows which month the calendar is at and leads to the months beside it. The focused day is the
 * one source for this: the month's name, the weekday in bold and the targets of both arrows are
 * worked out from its number. A press on an arrow hands the target day to changeMonth, and no
 * state is kept here.
 */
import { Icon, Pressable, SpokenText, Text, View } from '@/components/core';
import { changeMonth, dateOfDay, inOtherMonth, isMonthWithinCalendarRange } from '@/data/calendar';
import type { DeviceRecord } from '@/schema/device';
import { capitalize } from '@/util/strings';
import { memo } from 'react';
import { toLocaleString } from '@/util/time';
import { todayAt } from '@/util/wall-clock';
import { useFocusedDay } from './focused-day';
import { useT } from '@/locales/core';

/**
 * Sunday comes first, and the place in this list is the column that Weekdays compares with the
 * focused one. Each pair holds the short name to show and the full one for a screen reader.
 */
const weekdays = [
  ['weekday.Sun', 'weekday.Sunday'],
  ['weekday.Mon', 'weekday.Monday'],
  ['weekday.Tue', 'weekday.Tuesday'],
  ['weekday.Weds', 'weekday.Wednesday'],
  ['weekday.Thurs', 'weekday.Thursday'],
  ['weekday.Fri', 'weekday.Friday'],
  ['weekday.Sat', 'weekday.Saturday'],
] as const;

interface ArrowProps {
  readonly device: DeviceRecord;
  readonly day: number;
  /**
   * Also becomes part of the log id and of the translation key: "next" makes calendar.next-month.
   */
  readonly to: 'previous' | 'next';
}

/** Leads to the same day of the month beside; nothing where the calendar ends. */
function Arrow({ device, day, to }: ArrowProps) {
  const t = useT();
  // A day in the neighbouring month, not just the month: the same value is checked against the
  // range and passed on by the press.
  const target = inOtherMonth(day, to === 'next' ? 1 : -1);
  return (
    <View style={{ width: 48, height: 48 }}>
      {isMonthWithinCalendarRange(target, todayAt(device)) && (
        <Pressable
          fades
          logId={`${to}-month`}
          accessibilityLabel={t(`calendar.${to}-month`)}
          style={['flex-1', 'center-center']}
          onPress={() => changeMonth(device, target)}
        >
          <Icon name={to === 'next' ? 'chevron-right' : 'chevron-left'} accessibilityLabel="" />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The focused column comes from weekday % 7: weekdays run from Monday as 1 to Sunday as 7, so
 * Sunday becomes 0 and Saturday stays 6. As the prop is a plain number, memo spares a redraw when
 * the focus moves by whole weeks.
 */
const Weekdays = memo(function Weekdays({ focused }: { readonly focused: number }) {
  const t = useT();
  return (
    <View style={['row', 'pb-7']}>
      {weekdays.map(([short, full], column) => (
        <Text
          key={short}
          numberOfLines={1}
          maxFontSizeMultiplier={1.4}
          accessibilityLabel={t(full)}
          style={[
            'flex-1',
            'fs-13',
            'text-center',
            ...(column === focused ? (['bold', 'text-text'] as const) : (['text-muted'] as const)),
          ]}
        >
          {t(short)}
        </Text>
      ))}
    </View>
  );
});

/** The month's name between the ways to the months beside it, and the days of the week. */
export function MonthHeader({ device }: { readonly device: DeviceRecord }) {
  const day = useFocusedDay(device.id);
  return (
    <>
      <View style={['row', 'justify-between', 'align-center', 'ph-4']}>
        <Arrow device={device} day={day} to="previous" />
        <SpokenText accessibilityRole="header" style={['h1', 'flex-1']}>
          {capitalize(toLocaleString(dateOfDay(day), { month: 'long', year: 'numeric' }))}
        </SpokenText>
        <Arrow device={device} day={day} to="next" />
      </View>
      <Weekdays focused={dateOfDay(day).weekday % 7} />
    </>
  );
}
