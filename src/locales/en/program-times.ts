/** Programs by name, and when they start next. */
export const programTimes = {
  'program-name': 'Program %1$s',
  'programs.manual-program-title': 'Saved program',
  'program.next-start.today-at-time': '%1$s starts today at %2$s',
  'program.next-start.tomorrow-at-time': '%1$s starts tomorrow at %2$s',
  'program.next-start.weekday-at-time': '%1$s starts %2$s at %3$s',
  'program.next-start.in-x-days-at-time': '%1$s starts in %2$s days at %3$s',
  'home-screen.program-card-body': '%1$s: %2$s',
};
