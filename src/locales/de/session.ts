/*
 * Supplies the German wording for signing in, creating an account, resetting or changing a
 * password, logging out and waiting for the garden to load. It is one constant object that maps
 * text keys to strings and holds no logic. Both imports are type-only, so they vanish at run time
 * and loading this module does not pull in the English texts; the English table serves purely as
 * the type the German object is checked against. Keys and numbered placeholders are therefore the
 * contract with whatever displays a text, while the German wording around them is free to change.
 */
import type * as english from '../en/session';
import type { TextsOf } from '../languages';

export const session: TextsOf<'de', typeof english.session> = {
  'log-out': 'Abmelden',
  'log-out-without-saving': 'Ohne Speichern abmelden',
  'modals.logout-modal.do-you-really-want-to-log-out?':
    'Möchtest du dich wirklich abmelden? Deine Timer bewässern weiter wie geplant.',
  'modals.logout-modal.ends-update':
    'Ein Gerät bekommt gerade von diesem Handy neue Software. Beim Abmelden bricht das ab, und es bewässert vielleicht nicht, bis das Update nachgeholt ist.',
  'modals.logout-modal.loses-edits':
    'Manche deiner Änderungen sind noch nicht gespeichert. Beim Abmelden gehen sie verloren.',

  'session.create-account': 'Konto anlegen',
  'session.forgot-password': 'Passwort vergessen?',
  'session.password-reset-success':
    'Dein neues Passwort ist gespeichert. Du kannst dich jetzt damit anmelden.',
  'session.account-created': 'Dein Konto ist fertig. Du kannst dich jetzt damit anmelden.',
  'session.enter-email': 'Gib deine E-Mail-Adresse ein.',
  'session.enter-password': 'Gib dein Passwort ein.',
  'session.login-failure-title': 'Die Anmeldung hat nicht geklappt',
  'session.login-failure': 'E-Mail und Passwort passen nicht zusammen. Bitte prüfe beides.',
  'session.cloud-trouble':
    'Unser Dienst antwortet nicht, wie er soll. Bitte versuche es in ein paar Minuten noch einmal.',
  'session.server': 'Server',

  'create-account': 'Konto anlegen',
  agreements: 'Vereinbarungen',
  'first-name': 'Vorname',
  'last-name': 'Nachname',
  'session-create.confirm-email': 'E-Mail wiederholen',
  'session-create.email-match-error': 'Die beiden E-Mail-Adressen sind nicht gleich.',
  'session-create.email-unique-error': 'Mit dieser E-Mail-Adresse gibt es schon ein Konto.',
  'session-create.email-refused': 'Diese E-Mail-Adresse geht nicht. Ist sie vollständig?',
  'session-create.account-refused':
    'Dein Konto ließ sich nicht anlegen. Bitte prüfe, was du eingegeben hast.',
  'session-create.terms-prefix': 'Mit deinem Konto stimmst du zu:',
  'session-create.terms-of-service': 'Nutzungsbedingungen',
  'session-create.terms-and': 'und',
  'session-create.privacy-policy': 'Was mit deinen Daten geschieht',

  'confirm-password': 'Passwort wiederholen',
  'password-rules': 'Mindestens %1$s Zeichen, darunter eine Ziffer.',
  'password-match-error': 'Die beiden Passwörter sind nicht gleich.',
  'password-needs-digit': 'Es braucht eine Ziffer.',
  'tavlo-account.errors.password-too-short': 'Es braucht mindestens %1$s Zeichen.',

  'session-forgot.reset-code-email':
    'Mit welcher E-Mail-Adresse meldest du dich an? Wir schicken dir einen Code für ein neues Passwort.',
  'session-forgot.send-email': 'Code schicken',
  'session-forgot.email-not-found': 'Mit dieser E-Mail-Adresse gibt es kein Konto.',
  'session-forgot.have-a-code?': 'Ich habe schon einen Code',
  'session-code.enter-code': 'Gib den Code aus unserer E-Mail ein und wähle ein neues Passwort.',
  'session-code.enter-it': 'Gib den Code aus unserer E-Mail ein.',
  'session-code.check-code': 'Dieser Code stimmt nicht oder ist zu alt.',
  'session-code.password-weak': 'Dieses Passwort ist zu leicht zu erraten. Wähle ein längeres.',
  'session-code.reset-password': 'Neues Passwort speichern',

  'sesson-noficiations.explain-notifications':
    'Sollen wir dir Bescheid sagen, wenn dein Garten dich braucht?',
  'session-notifications.turn-on': 'Ja, sagt Bescheid',

  'session.welcome-to-tavlo': 'Willkommen bei Tavlo',
  'session.download-data.please-wait': 'Wir bereiten deinen Garten vor.',
  'session.loading-user': 'Dein Konto wird geladen\u00A0…',
  'session.loading-devices': 'Deine Geräte werden geladen\u00A0…',
  'session.login-over': 'Du wurdest abgemeldet. Melde dich wieder an, um deinen Garten zu sehen.',
  'session.log-in-again': 'Wieder anmelden',
  'session.not-loaded':
    'Dein Garten ließ sich nicht laden. Prüfe deine Internetverbindung und versuche es dann noch einmal. Wenn das nicht hilft, melde dich ab und wieder an.',

  'password-dialog.change-password': 'Passwort ändern',
  'password-dialog.please-enter-new-password': 'Ab dann meldest du dich mit dem neuen an.',
  'password-dialog.new-password': 'Neues Passwort',
  'password-dialog.not-saved':
    'Dein neues Passwort ließ sich nicht speichern. Bitte versuche es noch einmal.',
};
