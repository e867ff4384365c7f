/** The way into the app and out of it: logging in, a new account, passwords, the first load. */
export const session = {
  'log-out': 'Log out',
  'log-out-without-saving': 'Log out without saving',
  'modals.logout-modal.do-you-really-want-to-log-out?':
    'Do you really want to log out? Your timers keep watering as planned.',
  'modals.logout-modal.ends-update':
    'This phone is updating a device. If you log out now, the update stops, and the device may not water until it’s updated.',
  'modals.logout-modal.loses-edits':
    'Some of your changes aren’t saved yet. If you log out now, they’re lost.',

  'session.create-account': 'Create account',
  'session.forgot-password': 'Forgot your password?',
  'session.password-reset-success': 'Your new password is saved. You can log in with it now.',
  'session.account-created': 'Your account is ready. You can log in with it now.',
  'session.enter-email': 'Enter your email.',
  'session.enter-password': 'Enter your password.',
  'session.login-failure-title': 'We couldn’t log you in',
  'session.login-failure': 'That email and password don’t match. Please check both.',
  'session.cloud-trouble': 'Our service is having trouble. Please try again in a few minutes.',
  'session.server': 'Server',

  'create-account': 'Create account',
  agreements: 'Agreements',
  'first-name': 'First name',
  'last-name': 'Last name',
  'session-create.confirm-email': 'Repeat your email',
  'session-create.email-match-error': 'The two email addresses aren’t the same.',
  'session-create.email-unique-error': 'There’s already an account with this email.',
  'session-create.email-refused': 'This email address can’t be used. Is it complete?',
  'session-create.account-refused': 'We couldn’t create your account. Please check what you entered.',
  'session-create.terms-prefix': 'By creating an account, you agree to:',
  'session-create.terms-of-service': 'Terms of use',
  'session-create.terms-and': 'and',
  'session-create.privacy-policy': 'How we use your data',

  'confirm-password': 'Repeat your password',
  'password-rules': 'At least %1$s characters, with a number.',
  'password-match-error': 'The two passwords aren’t the same.',
  'password-needs-digit': 'It needs a number.',
  'tavlo-account.errors.password-too-short': 'It needs at least %1$s characters.',

  'session-forgot.reset-code-email':
    'Which email do you log in with? We’ll send you a reset code for a new password.',
  'session-forgot.send-email': 'Send reset code',
  'session-forgot.email-not-found': 'There’s no account with this email.',
  'session-forgot.have-a-code?': 'I already have a code',
  'session-code.enter-code': 'Enter the reset code from our email, and choose a new password.',
  'session-code.enter-it': 'Enter the code from our email.',
  'session-code.check-code': 'This reset code isn’t right, or it has expired.',
  'session-code.password-weak': 'This password is too easy to guess. Choose a longer one.',
  'session-code.reset-password': 'Save new password',

  'sesson-noficiations.explain-notifications': 'Want to know when your garden needs you?',
  'session-notifications.turn-on': 'Yes, tell me',

  'session.welcome-to-tavlo': 'Welcome to Tavlo',
  'session.download-data.please-wait': 'We’re getting your garden ready.',
  'session.loading-user': 'Loading your account…',
  'session.loading-devices': 'Loading your devices…',
  'session.login-over': 'You’ve been logged out. Log in again to see your garden.',
  'session.log-in-again': 'Log in again',
  'session.not-loaded':
    'We couldn’t load your garden. Check your internet connection, then try again. If that doesn’t help, log out and in again.',

  'password-dialog.change-password': 'Change password',
  'password-dialog.please-enter-new-password': 'From now on, you’ll log in with the new one.',
  'password-dialog.new-password': 'New password',
  'password-dialog.not-saved': 'We couldn’t save your new password. Please try again.',
};
