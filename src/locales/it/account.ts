/*
 * Provides the Italian texts for notification choices, units, voice assistants, legal pages and
 * deleting the account. It is a constant lookup table, checked at compile time against the type of
 * the English one, and the type-only import leaves no trace at run time. The deletion texts build
 * on each other: they tell what is lost, that it can't be undone, and what is known when the
 * outcome is unclear.
 */
import type * as english from '../en/account';
import type { TextsOf } from '../languages';

/**
 * None of these texts takes a value, so a placeholder added here alone would be reported by
 * gapsIn. 'Imperiali' and 'Metriche' are feminine plural because they describe 'Unità', and
 * 'Eliminarlo' is masculine because it refers to the account; another noun would need other
 * endings. The last two deletion texts must not claim success or failure: after a lost session,
 * the user can only find out by signing in again, which works if the account still exists.
 */
export const account: TextsOf<'it', typeof english.account> = {
  'enable-notifications': 'Messaggi dal mio giardino',
  'specific-notifications': 'Avvisami di',
  'notifications.no-alarms': 'Attiva le notifiche, altrimenti non riceverai allarmi in caso di allagamento.',
  'notifications.not-allowed':
    'Il tuo telefono non mostra le nostre notifiche. Consentile nelle sue impostazioni.',
  'notifications.choose-some': 'Per ora non ti avviseremo di niente. Attiva almeno una di queste voci.',
  'my-tavlo.account-settings.freeze-delay': 'Pausa gelo',
  'notifications.watering-in-progress': 'Irrigazione iniziata',
  'watering-complete': 'Irrigazione finita',
  'device-fault': 'Problemi',
  'notifications.mode-change': 'Irrigazione automatica attiva o spenta',

  'business-name': 'Azienda',
  units: 'Unità',
  imperial: 'Imperiali',
  metric: 'Metriche',
  'my-tavlo.account-settings.measures': 'Unità di misura',
  'my-tavlo.account-settings.voice-assistants': 'Assistenti vocali',
  'my-tavlo.account-settings.alexa-device': 'Amazon Alexa',
  'my-tavlo.account-settings.google-device': 'Google Home',
  'my-tavlo.account-settings.no-timers': 'Ancora nessun programmatore',
  'my-tavlo.account-settings.agreements': 'Il tuo account',
  'my-tavlo.account-settings.terms-of-service': 'Condizioni d’uso',
  'my-tavlo.account-settings.privacy-policy': 'Come usiamo i tuoi dati',
  'my-tavlo.account-settings.delete-account': 'Elimina il mio account',
  'my-tavlo.account-settings.confirm-delete-account': 'Eliminarlo per sempre?',
  'my-tavlo.account-settings.delete-my-account': 'Elimina',
  'my-tavlo.account-settings.delete-account-modal.delete-account-content':
    'Tu e le persone con cui condividi i dispositivi non potrete più comandarli dall’app.',
  'my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content':
    'I dispositivi tengono gli ultimi programmi. Tutto quello che l’app sa del tuo giardino sparisce.',
  'my-tavlo.account-settings.delete-account-modal.last-warning': 'Non si può annullare.',
  'my-tavlo.account-settings.delete-account-modal.login-over':
    'Sei stato disconnesso, quindi non sappiamo se è stato eliminato. Se riesci ad accedere di nuovo, il tuo account c’è ancora.',
  'my-tavlo.account-settings.delete-account-modal.failed': 'Non sappiamo se è stato eliminato. Riprova.',
};
