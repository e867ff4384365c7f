/** The way into the app and out of it: logging in, a new account, passwords, the first load. */
export const session = {
  'log-out': 'Log out',
  'modals.logout-modal.do-you-really-want-to-log-out?':
    'Do you really want to log out? Your garden is watered all the same.',

  'session.create-account': 'Create an account',
  'session.forgot-password': 'Forgot your password?',
  'session.password-reset-success': 'Your new password is saved. You can log in with it now.',
  'session.login-failure-title': 'You are not logged in',
  'session.login-failure': 'This email and password don’t go together. Please check both.',
  'session.no-network': 'There is no internet connection. Check your network, then try again.',
  'session.cloud-trouble': 'Our service does not answer as it should. Please try again in a few minutes.',
  'session.server': 'Server',

  'create-account': 'Create account',
  agreements: 'Agreements',
  'first-name': 'First name',
  'last-name': 'Last name',
  'session-create.confirm-email': 'Repeat your email',
  'session-create.email-match-error': 'The two email addresses are not the same.',
  'session-create.email-unique-error': 'There is an account with this email already.',
  'session-create.email-refused': 'This email address can’t be used. Is it complete?',
  'session-create.account-refused': 'Your account could not be created. Please check what you entered.',
  'session-create.terms-prefix': 'With your account you accept our',
  'session-create.terms-of-service': 'Terms of use',
  'session-create.terms-and': 'and',
  'session-create.privacy-policy': 'How we use your data',

  'confirm-password': 'Repeat the password',
  'password-rules': 'At least %1$s characters, with a digit.',
  'password-match-error': 'The two passwords are not the same.',
  'password-needs-digit': 'It needs a digit.',
  'tavlo-account.errors.password-too-short': 'It needs at least %1$s characters.',

  'session-forgot.reset-code-email':
    'Which email do you log in with? We send you a code, and with that you choose a new password.',
  'session-forgot.send-email': 'Send me a code',
  'session-forgot.email-not-found': 'There is no account with this email.',
  'session-forgot.have-a-code?': 'I have a code already',
  'session-code.enter-code': 'Enter the code that we have sent you, and choose a new password.',
  'session-code.check-code': 'This code is not right, or too old.',
  'session-code.password-weak': 'This password is too easy to guess. Choose a longer one.',
  'session-code.reset-password': 'Save new password',

  'sesson-noficiations.explain-notifications': 'Shall we tell you when your garden needs you?',
  'session-notifications.turn-on': 'Yes, tell me',
  'session-notifications.not-now': 'Not now',

  'session.welcome-to-tavlo': 'Welcome to Tavlo',
  'session.download-data.please-wait': 'We are getting your garden ready.',
  'session.loading-user': 'Loading your account…',
  'session.loading-devices': 'Loading your devices…',
  'session.not-loaded':
    'Your garden could not be loaded. Check your connection, then try again. If that doesn’t help, log out and in again.',

  'password-dialog.tap-to-change-password': 'Change password',
  'password-dialog.change-password': 'Change password',
  'password-dialog.please-enter-new-password': 'From now on you log in with the new one.',
  'password-dialog.new-password': 'New password',
  'password-dialog.not-saved':
    'Your password is still the old one: the change could not be saved. Please try again.',
};
