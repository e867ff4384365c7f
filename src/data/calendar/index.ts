/** The device's days as its calendar shows them: what was watered, what comes, and how the weather was. */
export { changeMonth, fetchMonth, focusDay, focusedDay, isDayMissing, leaveCalendar } from './show-month';
export { dateOfDay, describeCalendarMonth, inOtherMonth, isMonthWithinCalendarRange } from './months';
export { type CalendarDay, monthWatering } from './month-watering';
export { type ZoneDay, dayDetails } from './day-details';
