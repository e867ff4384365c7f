/** Programs made step by step. */
export const basicPrograms = {
  'programs.basic': 'Basic',
  'programs.advanced': 'Advanced',
  'programs.basic-program': 'Basic program',
  'programs.advanced-program': 'Advanced program',
  'program-edit.convert-to-basic':
    'A basic program has one start time and one zone. Anything else will be left out.',
  'program-edit.convert-to-advanced': 'You’ll be able to choose more zones, start times and days.',
  'program-edit.program-start-time': 'Start time',
  'program-edit.how-long': 'How long',

  'basic-programs.select-type': 'How do you want to plan?',
  'basic-programs.basic-program': 'Step by step',
  'basic-programs.five-steps': 'Four short questions, then Save.',
  'basic-programs.advanced-program': 'All on one page',
  'basic-programs.advanced-programs': 'For several zones or start times, or for certain days of the week.',
  'basic-programs.program-name.question': 'What do you want to call it?',
  'basic-programs.what-start-time': 'When should it start?',
  'basic-programs.what-frequency': 'How often should it water?',
  'basic-programs.program-frequency': 'How often',
  'basic-programs.how-long': 'How long should it water?',
};
