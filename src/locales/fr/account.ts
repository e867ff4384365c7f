/*
 * Provides the French texts for the account settings: notifications, units of measure, voice
 * assistants, legal pages and deleting the account. None of them has a placeholder, so they need
 * no arguments. The deletion texts lead from the question through the consequences to a last
 * warning, and then cover the cases where the outcome stays unknown.
 */
import type * as english from '../en/account';
import type { TextsOf } from '../languages';

export const account: TextsOf<'fr', typeof english.account> = {
  'enable-notifications': 'Nouvelles de mon jardin',
  'specific-notifications': 'Me prévenir en cas de',
  'notifications.no-alarms':
    'Activez les notifications, sinon vous ne recevrez pas d’alerte en cas d’inondation.',
  'notifications.not-allowed':
    'Votre téléphone n’affiche pas nos notifications. Autorisez-les dans ses réglages.',
  'notifications.choose-some':
    'Pour l’instant, vous n’aurez pas de nos nouvelles. Activez au moins une de ces options.',
  'my-tavlo.account-settings.freeze-delay': 'Pause gel',
  'notifications.watering-in-progress': 'Début d’arrosage',
  'watering-complete': 'Fin d’arrosage',
  'device-fault': 'Problème',
  'notifications.mode-change': 'Arrosage activé ou désactivé',

  'business-name': 'Entreprise',
  units: 'Unités',
  imperial: 'Impériales',
  metric: 'Métriques',
  'my-tavlo.account-settings.measures': 'Unités de mesure',
  'my-tavlo.account-settings.voice-assistants': 'Assistants vocaux',
  'my-tavlo.account-settings.alexa-device': 'Amazon Alexa',
  'my-tavlo.account-settings.google-device': 'Google Home',
  'my-tavlo.account-settings.no-timers': 'Pas encore de programmateurs',
  'my-tavlo.account-settings.agreements': 'Votre compte',
  'my-tavlo.account-settings.terms-of-service': 'Conditions d’utilisation',
  'my-tavlo.account-settings.privacy-policy': 'Utilisation de vos données',
  'my-tavlo.account-settings.delete-account': 'Supprimer mon compte',
  'my-tavlo.account-settings.confirm-delete-account': 'Supprimer définitivement\u00A0?',
  'my-tavlo.account-settings.delete-my-account': 'Supprimer',
  'my-tavlo.account-settings.delete-account-modal.delete-account-content':
    'Vous et les personnes avec qui vous partagez vos appareils ne pourrez plus les piloter depuis l’app.',
  'my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content':
    'Vos appareils gardent leurs derniers programmes. Tout ce que l’app sait de votre jardin disparaît.',
  'my-tavlo.account-settings.delete-account-modal.last-warning': 'C’est irréversible.',
  'my-tavlo.account-settings.delete-account-modal.login-over':
    'Vous avez été déconnecté\u00A0: nous ne savons pas s’il est supprimé. Si vous pouvez vous reconnecter, votre compte existe toujours.',
  'my-tavlo.account-settings.delete-account-modal.failed': 'Nous ne savons pas s’il est supprimé. Réessayez.',
};
