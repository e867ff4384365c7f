/** The frame around the screens: start, tabs, the account menu, and what stands in for screens to come. */
export const shell = {
  back: 'Back',
  home: 'Home',
  calendar: 'Calendar',
  alerts: 'Alerts',
  'my-tvalo': 'Account',

  'my-tavlo.tavlo-account': 'Profile',
  devices: 'Devices',
  'device-groups': 'Device groups',
  'watering-history': 'Watering history',
  notifications: 'Notifications',
  help: 'Help',
  feedback: 'Feedback',
  'version-format': 'Version %1$s',
  'build-format': 'Build %1$s',
  'env-format': 'Server: %1$s',
  dev: 'Development',
  alpha: 'Alpha',
  rc: 'Release candidate',
  prod: 'Production',
  'getting-started': 'Getting started',

  'splash.unable-to-load-data': 'We can’t reach your garden. Check your internet connection, then try again.',
  'session.system-status.maintenance.title': 'We’re doing some maintenance',
  'session.system-status.maintenance.message':
    'Your timers keep watering as planned. You can’t change anything until we’re done.',
  'session.system-status.partially-available.title': 'Some things don’t work right now',
  'session.system-status.partially-available.message':
    'Your timers keep watering as planned. We’re working on the rest.',
  'session.system-status.unavailable.title': 'We’re out of reach right now',
  'session.system-status.unavailable.message':
    'Your timers keep watering as planned. We’re working to be back soon.',
  'session.system-status.eta': 'We expect to be done by %1$s.',
  'log-in': 'Log in',

  'flood-sensor.modal.title': 'Flood sensor alarm',
  'flood-sensor.modal.see-alert': 'See alerts',
};
