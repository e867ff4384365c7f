/** What home tells of the garden's plans. */
export const programCards = {
  'scheduled-programs': 'Next watering',
  'programs.no-zones': 'No zones chosen',
  'programs.one-zone': '1\u00A0zone',
  'programs.x-zones': '%1$s\u00A0zones',
  'programs.until': 'until %1$s',
  'programs.x-hours': '%1$s\u00A0hr',
  'programs.x-minutes': '%1$s\u00A0min',
  'programs.x-seconds': '%1$s\u00A0sec',
  'programs.no-programs-scheduled': 'Nothing is planned. Tap to set up a program.',
  'programs.no-smart-program': 'Smart watering is on: your garden has enough water for now.',
  'programs.newer-kind':
    'This version of the app can’t tell when your program waters. Update the app to see it.',
  'program-details.not-planned': 'Nothing is planned for this program.',
};
