/** The way into the app: logging in, a new account, a new password, and the first load. */
export { alreadyHasCode, resetPassword, sendEmail } from './new-password';
export { chooseServer, servers } from './server';
export { createAccount, doEmailsMatch, isFormValid } from './create-account';
export { enableNotifications } from './notifications';
export { loadData, openGettingStarted, stopLoading } from './load-data';
export { login, loginErrorModal } from './login';
export { stopAsking } from './ask';
