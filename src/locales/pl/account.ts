/*
 * Polish wording for account settings: which notifications to send, units of measure, voice
 * assistants, legal documents and deleting the account. Silence about notifications has three
 * explanations, each with its own remedy: they are switched off, the phone doesn't allow them, or
 * no kind of them is chosen.
 */
import type * as english from '../en/account';
import type { TextsOf } from '../languages';

/**
 * The deletion texts build up in steps: who loses control, what the devices keep, and that it
 * can't be undone. Neither `login-over` nor `failed` says that the account still exists, because a
 * request can be carried out even when its answer never arrives; keep that doubt when rewording.
 * Values are typed as plain strings, so the compiler checks the keys but not what the texts say.
 */
export const account: TextsOf<'pl', typeof english.account> = {
  'enable-notifications': 'Wieści z ogrodu',
  'specific-notifications': 'Powiadamiaj o',
  'notifications.no-alarms': 'Włącz powiadomienia, inaczej nie dostaniesz alarmów o zalaniu.',
  'notifications.not-allowed':
    'Twój telefon nie pokazuje naszych powiadomień. Zezwól na nie w jego ustawieniach.',
  'notifications.choose-some': 'Na razie o niczym nie powiadomimy. Włącz przynajmniej jedną z tych opcji.',
  'my-tavlo.account-settings.freeze-delay': 'Przerwa z powodu mrozu',
  'notifications.watering-in-progress': 'Początek podlewania',
  'watering-complete': 'Koniec podlewania',
  'device-fault': 'Problemy',
  'notifications.mode-change': 'Włączenie lub wyłączenie podlewania',

  'business-name': 'Firma',
  units: 'Jednostki',
  imperial: 'Imperialne',
  metric: 'Metryczne',
  'my-tavlo.account-settings.measures': 'Jednostki miary',
  'my-tavlo.account-settings.voice-assistants': 'Asystenci głosowi',
  'my-tavlo.account-settings.alexa-device': 'Amazon Alexa',
  'my-tavlo.account-settings.google-device': 'Google Home',
  'my-tavlo.account-settings.no-timers': 'Nie ma jeszcze sterowników',
  'my-tavlo.account-settings.agreements': 'Twoje konto',
  'my-tavlo.account-settings.terms-of-service': 'Regulamin',
  'my-tavlo.account-settings.privacy-policy': 'Zasady prywatności',
  'my-tavlo.account-settings.delete-account': 'Usuń moje konto',
  'my-tavlo.account-settings.confirm-delete-account': 'Usunąć na zawsze?',
  'my-tavlo.account-settings.delete-my-account': 'Usuń',
  'my-tavlo.account-settings.delete-account-modal.delete-account-content':
    'Ty i osoby, którym udostępniasz urządzenia, nie będziecie już mogli sterować nimi z aplikacji.',
  'my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content':
    'Urządzenia zachowają ostatnie programy. Wszystko, co aplikacja wie o twoim ogrodzie, zniknie.',
  'my-tavlo.account-settings.delete-account-modal.last-warning': 'Tego nie da się cofnąć.',
  'my-tavlo.account-settings.delete-account-modal.login-over':
    'Wylogowano cię, więc nie wiemy, czy konto zostało usunięte. Jeśli możesz się ponownie zalogować, nadal istnieje.',
  'my-tavlo.account-settings.delete-account-modal.failed':
    'Nie wiemy, czy konto zostało usunięte. Spróbuj ponownie.',
};
