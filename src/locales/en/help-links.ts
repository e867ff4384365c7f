/** What people may ask where they choose or change something; each question opens the maker's page about it. */
export const helpLinks = {
  'help-on.programming': 'How do programs work?',
  'help-on.sprinkler-type': 'Which sprinklers do I have?',
  'help-on.soil-type': 'Which soil do I have?',
  'help-on.plant-type': 'Which plants should I choose?',
  'help-on.slope-type': 'How steep is my garden?',
  'help-on.sunlight': 'How much sun does it get?',
  'help-on.rainfall': 'How much of the rain counts?',
  'help-on.drought-settings': 'What does a drought level change?',
  'help-on.advanced-details': 'What do these numbers mean?',
  'help-on.schedule-adjustments': 'What can I adjust?',
  'help-on.adjust-run-time': 'How is the run time chosen?',
  'help-on.adjust-interval-days': 'How are the days chosen?',
  'help-on.device-group': 'What is a device group?',
  'help-on.device-sharing': 'How does sharing work?',
  'help-on.which-device': 'I’m not sure',
};
