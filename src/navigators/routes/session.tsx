/*
 * Offers login, sign-up, password reset, agreements, data download and notification settings.
 * Login and the data download hide the header; the others show a fixed title. Only the agreements
 * page takes route params, so the reset code screen, for one, gets nothing from its route here.
 */
import { CreateAccountScreen } from '@/views/session/create-account';
import { DownloadDataScreen } from '@/views/session/download-data';
import { ForgotPasswordScreen } from '@/views/session/forgot-password';
import { HtmlScreen } from '@/views/html/html-screen';
import { LoginScreen } from '@/views/session/login';
import { NotificationSettingsScreen } from '@/views/session/notification-settings';
import { ResetCodeScreen } from '@/views/session/reset-code';
import type { SomeRoutes } from '../route';

/** The screens of people who are not in their garden yet. */
export const sessionRoutes = {
  'session.login': { header: 'none', screen: () => <LoginScreen /> },
  'session.create-account': { title: 'create-account', screen: () => <CreateAccountScreen /> },
  'session.html-screen': { title: 'agreements', screen: params => <HtmlScreen {...params} /> },
  'session.forgot-password': {
    title: 'session.forgot-password',
    // Asking for a reset and entering the code are separate routes, so the second can be opened
    // without passing through this one.
    screen: () => <ForgotPasswordScreen />,
  },
  'session.forgot-password.reset-code': { title: 'reset-code', screen: () => <ResetCodeScreen /> },
  'session.download-data-screen': { header: 'none', screen: () => <DownloadDataScreen /> },
  'session.notification-settings': {
    title: 'notifications',
    screen: () => <NotificationSettingsScreen />,
  },
} satisfies SomeRoutes;
