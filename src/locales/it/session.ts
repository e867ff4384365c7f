/*
 * Supplies the Italian texts for an account's whole session: creating it, signing in, resetting or
 * changing the password, loading the garden and signing out. A reset runs from the email address
 * to a mailed code, which is entered with a new password, and ends with the message that the user
 * can now sign in with it. After sign-in come the welcome, the offer of notifications and the
 * loading messages. If loading fails, the text suggests trying again first and signing out only if
 * that does not help.
 */
import type * as english from '../en/session';
import type { TextsOf } from '../languages';

/**
 * The minimum password length comes in as a value, in both the rule and the error, so both need
 * the same number: 8 gives "Almeno 8 caratteri, con una cifra." and "Servono almeno 8 caratteri."
 * The "session-create.terms-" entries, with the privacy text, are pieces of one sentence joined by
 * the lone "e", so each has to read on from the one before. The sign-out warnings name different
 * losses: breaking off an update may leave a device unable to water until it is updated, while
 * unsaved edits are simply gone. The plain question instead reassures that controllers keep
 * watering.
 */
export const session: TextsOf<'it', typeof english.session> = {
  'log-out': 'Esci',
  'log-out-without-saving': 'Esci senza salvare',
  'modals.logout-modal.do-you-really-want-to-log-out?':
    'Vuoi davvero uscire? I tuoi programmatori continuano a irrigare come previsto.',
  'modals.logout-modal.ends-update':
    'Questo telefono sta aggiornando un dispositivo. Se esci, l’aggiornamento si interrompe e il dispositivo potrebbe non irrigare finché non è aggiornato.',
  'modals.logout-modal.loses-edits': 'Alcune tue modifiche non sono ancora salvate. Se esci, vanno perse.',

  'session.create-account': 'Crea un account',
  'session.forgot-password': 'Hai dimenticato la password?',
  'session.password-reset-success': 'La nuova password è salvata. Ora puoi usarla per accedere.',
  'session.account-created': 'Il tuo account è pronto. Ora puoi accedere.',
  'session.enter-email': 'Inserisci la tua email.',
  'session.enter-password': 'Inserisci la password.',
  'session.login-failure-title': 'Accesso non riuscito',
  'session.login-failure': 'Email e password non corrispondono. Controllale tutte e due.',
  'session.cloud-trouble': 'Il nostro servizio non risponde come dovrebbe. Riprova tra qualche minuto.',
  'session.server': 'Server',

  'create-account': 'Crea un account',
  agreements: 'Condizioni',
  'first-name': 'Nome',
  'last-name': 'Cognome',
  'session-create.confirm-email': 'Ripeti l’email',
  'session-create.email-match-error': 'I due indirizzi email non sono uguali.',
  'session-create.email-unique-error': 'Esiste già un account con questa email.',
  'session-create.email-refused': 'Questo indirizzo email non si può usare. È completo?',
  'session-create.account-refused': 'Non siamo riusciti a creare l’account. Controlla i dati inseriti.',
  'session-create.terms-prefix': 'Creando un account accetti:',
  'session-create.terms-of-service': 'Condizioni d’uso',
  'session-create.terms-and': 'e',
  'session-create.privacy-policy': 'Come usiamo i tuoi dati',

  'confirm-password': 'Ripeti la password',
  'password-rules': 'Almeno %1$s caratteri, con una cifra.',
  'password-match-error': 'Le due password non sono uguali.',
  'password-needs-digit': 'Serve una cifra.',
  'tavlo-account.errors.password-too-short': 'Servono almeno %1$s caratteri.',

  'session-forgot.reset-code-email':
    'Con quale email accedi? Ti mandiamo un codice per scegliere una nuova password.',
  'session-forgot.send-email': 'Invia il codice',
  'session-forgot.email-not-found': 'Non c’è nessun account con questa email.',
  'session-forgot.have-a-code?': 'Ho già un codice',
  'session-code.enter-code': 'Inserisci il codice che hai ricevuto per email e scegli una nuova password.',
  'session-code.enter-it': 'Inserisci il codice che hai ricevuto per email.',
  'session-code.check-code': 'Questo codice non è giusto, o è troppo vecchio.',
  'session-code.password-weak': 'Questa password è troppo facile da indovinare. Scegline una più lunga.',
  'session-code.reset-password': 'Salva la nuova password',

  'sesson-noficiations.explain-notifications': 'Vuoi che ti avvisiamo quando il giardino ha bisogno di te?',
  'session-notifications.turn-on': 'Sì, avvisatemi',

  'session.welcome-to-tavlo': 'Ti diamo il benvenuto in Tavlo',
  'session.download-data.please-wait': 'Prepariamo il tuo giardino.',
  'session.loading-user': 'Caricamento dell’account…',
  'session.loading-devices': 'Caricamento dei dispositivi…',
  'session.login-over': 'Sei stato disconnesso. Accedi di nuovo per vedere il tuo giardino.',
  'session.log-in-again': 'Accedi di nuovo',
  'session.not-loaded':
    'Non siamo riusciti a caricare il tuo giardino. Controlla la connessione a internet e riprova. Se non basta, esci e accedi di nuovo.',

  'password-dialog.change-password': 'Cambia password',
  'password-dialog.please-enter-new-password': 'Da quel momento accedi con quella nuova.',
  'password-dialog.new-password': 'Nuova password',
  'password-dialog.not-saved': 'Non siamo riusciti a salvare la nuova password. Riprova.',
};
