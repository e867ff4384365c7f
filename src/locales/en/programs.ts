/** Plans by the clock, and the way to make them. */
export const programs = {
  'programs.incomplete-program': 'Almost done',
  'programs.incomplete-program-message': 'This program still needs: %1$s.',
  'programs.incomplete-program.start-times': 'a start time',
  'programs.incomplete-program.run-times': 'a zone to water',
  'programs.incomplete-program.frequency': 'days to water on',
  'programs.incomplete-program.interval-hours':
    'A program that waters every few hours has one start time: it counts on from there.',
};
