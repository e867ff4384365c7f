/*
 * Holds the Spanish texts for notification choices, units of measure, voice assistants and
 * deleting the account. It is a flat table of constants, and none of its texts has a placeholder,
 * so each can be shown as it stands. The English table comes in through a type-only import, which
 * is erased on compiling and leaves no run-time dependency on it.
 */
import type * as english from '../en/account';
import type { TextsOf } from '../languages';

/**
 * Deleting an account has two endings that must stay apart. The login-over text is for a session
 * that has closed, and lets the reader find out by signing in again; the failed text asks for
 * another try. Both say the outcome is unknown, so neither may be reworded to claim that the
 * account still exists or is gone.
 */
export const account: TextsOf<'es', typeof english.account> = {
  'enable-notifications': 'Noticias de mi jardín',
  'specific-notifications': 'Avisarme de',
  'notifications.no-alarms': 'Activa las notificaciones; si no, no recibirás alarmas de inundación.',
  'notifications.not-allowed': 'Tu celular no muestra nuestras notificaciones. Permítelas en sus ajustes.',
  'notifications.choose-some': 'Por ahora no te avisaremos de nada. Activa al menos una de estas opciones.',
  'my-tavlo.account-settings.freeze-delay': 'Pausa por heladas',
  'notifications.watering-in-progress': 'Inicio de un riego',
  'watering-complete': 'Fin de un riego',
  'device-fault': 'Problemas',
  'notifications.mode-change': 'Riego automático encendido o apagado',

  'business-name': 'Empresa',
  units: 'Unidades',
  imperial: 'Imperiales',
  metric: 'Métricas',
  'my-tavlo.account-settings.measures': 'Unidades de medida',
  'my-tavlo.account-settings.voice-assistants': 'Asistentes de voz',
  'my-tavlo.account-settings.alexa-device': 'Amazon Alexa',
  'my-tavlo.account-settings.google-device': 'Google Home',
  'my-tavlo.account-settings.no-timers': 'Aún no hay programadores',
  'my-tavlo.account-settings.agreements': 'Tu cuenta',
  'my-tavlo.account-settings.terms-of-service': 'Condiciones de uso',
  'my-tavlo.account-settings.privacy-policy': 'Cómo usamos tus datos',
  'my-tavlo.account-settings.delete-account': 'Eliminar mi cuenta',
  'my-tavlo.account-settings.confirm-delete-account': '¿Eliminarla para siempre?',
  'my-tavlo.account-settings.delete-my-account': 'Eliminar',
  'my-tavlo.account-settings.delete-account-modal.delete-account-content':
    'Tú y las personas con las que compartes tus dispositivos ya no podrán manejarlos desde la app.',
  'my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content':
    'Tus dispositivos conservan sus últimos programas. Todo lo que la app sabe de tu jardín se borra.',
  'my-tavlo.account-settings.delete-account-modal.last-warning': 'Esto no se puede deshacer.',
  'my-tavlo.account-settings.delete-account-modal.login-over':
    'Se cerró tu sesión, así que no sabemos si se eliminó. Si puedes iniciar sesión de nuevo, tu cuenta sigue ahí.',
  'my-tavlo.account-settings.delete-account-modal.failed': 'No sabemos si se eliminó. Inténtalo de nuevo.',
};
