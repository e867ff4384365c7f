/** What stands around fields, pickers, the camera and the small signs. */
export const inputs = {
  date: 'Date',
  time: 'Time',
  'number-range': 'Enter a number from %1$s to %2$s.',
  'reset-code': 'Reset code',
  'show-password': 'Show password',
  'hide-password': 'Hide password',
  'take-photo': 'Take a photo',
  'camera-refused': 'The app may not use your camera. You can allow it in your phone’s settings.',
  'range-from': '%1$s, from',
  'range-to': '%1$s, to',
  test: 'Test',
  stop: 'Stop',
  'page-of': 'Page %1$s of %2$s',
  'program-details.how-long-question': 'How long?',

  'save-failed.title': 'Not saved yet',
  'save-failed.text': 'We couldn’t save your changes. Nothing that you entered is lost.',

  'onboarding.ap.connect.security': 'Security',
  'onboarding.ap.connect.wpa2': 'WPA2',
  'onboarding.ap.connect.wpa3': 'WPA3',
  'onboarding.ap.connect.wpa2-mixed': 'WPA and WPA2 mixed',
  'onboarding.ap.connect.wpa1': 'WPA',
  'onboarding.ap.connect.wep': 'WEP',
  'onboarding.ap.connect.open': 'None (open network)',
};
