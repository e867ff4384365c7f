/** What was watered, and what comes. */
export const calendar = {
  'weekday.Sun': 'Sun',
  'weekday.Mon': 'Mon',
  'weekday.Tue': 'Tue',
  'weekday.Weds': 'Wed',
  'weekday.Thurs': 'Thu',
  'weekday.Fri': 'Fri',
  'weekday.Sat': 'Sat',

  'calendar.previous-month': 'Previous month',
  'calendar.next-month': 'Next month',
  'calendar.loading': 'Loading the month…',
  'calendar.incomplete': 'We couldn’t load the whole month. Check your internet connection.',
  'calendar.watered': 'Watered: %1$s',
  'calendar.planned': 'Planned: %1$s',
  'calendar.smart-expected': 'Smart watering may run',

  'calendar.high': 'High',
  'calendar.low': 'Low',
  'calendar.humidity': 'Humidity',
  'calendar.wind': 'Wind',
  'calendar.precip': 'Rain',
  'calendar.eto': 'Evaporation',

  'calendar.run-times': 'Run times',
  'calendar.no-watering': 'No watering',
  total: 'Total',
  'calendar.moisture-levels': 'Water in the soil',
  'calendar.beginning-moisture': 'At the start',
  'calendar.irrigation': 'Watering',
  'calendar.rainfall': 'Rain',
  'calendar.plant-water-use': 'Used by the plants',
  'calendar.ending-moisture': 'At the end',

  'calendar.overlap-programs-format': '%1$s and %2$s overlap at %3$s',
};
