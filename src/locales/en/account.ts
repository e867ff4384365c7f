/** The person and their account. */
export const account = {
  'enable-notifications': 'Send me notifications',
  'specific-notifications': 'Tell me about',
  'notifications.no-alarms': 'Turn on notifications, or you won’t get flood alarms.',
  'notifications.not-allowed': 'Your phone doesn’t show our notifications. Allow them in its settings.',
  'notifications.choose-some': 'You won’t hear from us yet. Turn on at least one of these.',
  'my-tavlo.account-settings.freeze-delay': 'Frost delay',
  'notifications.watering-in-progress': 'Watering starts',
  'watering-complete': 'Watering finishes',
  'device-fault': 'Problems',
  'notifications.mode-change': 'Watering on or off',

  'business-name': 'Business',
  units: 'Units',
  imperial: 'Imperial',
  metric: 'Metric',
  'my-tavlo.account-settings.measures': 'Measurements',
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
    'You and anyone you share your devices with won’t be able to use them in the app anymore.',
  'my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content':
    'Your devices keep their last programs. Everything the app knows about your garden is erased.',
  'my-tavlo.account-settings.delete-account-modal.last-warning': 'This can’t be undone.',
  'my-tavlo.account-settings.delete-account-modal.login-over':
    'You’ve been logged out, so we can’t tell if it’s deleted. If you can log in again, it’s still there.',
  'my-tavlo.account-settings.delete-account-modal.failed': 'We can’t tell if it’s deleted. Try again.',
};
