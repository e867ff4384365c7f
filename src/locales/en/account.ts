/** The person and their account. */
export const account = {
  'enable-notifications': 'Messages from my garden',
  'specific-notifications': 'Tell me about',
  'notifications.choose-some': 'Choose what you want to hear of. So far it is nothing.',
  'my-tavlo.account-settings.freeze-delay': 'Frost delay',
  'notifications.watering-in-progress': 'Watering that begins',
  'watering-complete': 'Watering that is over',
  'device-fault': 'Faults',
  'notifications.mode-change': 'Automatic watering on or off',

  'business-name': 'Business',
  units: 'Units',
  imperial: 'Imperial',
  metric: 'Metric',
  'my-tavlo.account-settings.measures': 'How you measure',
  'my-tavlo.account-settings.voice-assistants': 'Voice assistants',
  'my-tavlo.account-settings.alexa-device': 'Amazon Alexa',
  'my-tavlo.account-settings.google-device': 'Google Home',
  'my-tavlo.account-settings.no-timers': 'No timers yet',
  'my-tavlo.account-settings.agreements': 'Your account',
  'my-tavlo.account-settings.terms-of-service': 'Terms of use',
  'my-tavlo.account-settings.privacy-policy': 'How we use your data',
  'my-tavlo.account-settings.delete-account': 'Delete my account',
  'my-tavlo.account-settings.confirm-delete-account': 'Delete it for good?',
  'my-tavlo.account-settings.delete-my-account': 'Delete it',
  'my-tavlo.account-settings.delete-account-modal.delete-account-content':
    'You and those you share your devices with can no longer run them from the app.',
  'my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content':
    'Your devices keep their last programs. All that the app knows of your garden goes.',
  'my-tavlo.account-settings.delete-account-modal.last-warning': 'This can’t be undone.',
  'my-tavlo.account-settings.delete-account-modal.failed':
    'Your account is still there. Check your internet connection, then try again.',
};
