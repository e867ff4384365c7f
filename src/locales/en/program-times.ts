/** Programs by name, and when they start next. */
export const programTimes = {
  'program-name': 'Program %1$s',
  'programs.manual-program-title': 'Unnamed program',
};
