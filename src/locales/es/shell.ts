/*
 * Names the app's main destinations and account menu in Spanish, and explains startup failures and
 * service outages. The three outage messages each open by saying that controllers keep watering as
 * planned, then differ in what the user can expect.
 */
import type * as english from '../en/shell';
import type { TextsOf } from '../languages';

/**
 * The server names are bare words so that they fit 'env-format': the alpha label gives "Servidor:
 * Alfa". In the eta text the colon lets a time or date follow without a preposition that would
 * have to agree with it.
 */
export const shell: TextsOf<'es', typeof english.shell> = {
  back: 'Atrás',
  home: 'Inicio',
  calendar: 'Calendario',
  alerts: 'Alertas',
  'my-tvalo': 'Cuenta',

  'my-tavlo.tavlo-account': 'Perfil',
  devices: 'Dispositivos',
  'device-groups': 'Grupos de dispositivos',
  'watering-history': 'Historial de riego',
  notifications: 'Notificaciones',
  help: 'Ayuda',
  feedback: 'Comentarios',
  'version-format': 'Versión %1$s',
  'build-format': 'Compilación %1$s',
  'env-format': 'Servidor: %1$s',
  dev: 'Desarrollo',
  alpha: 'Alfa',
  rc: 'Versión candidata',
  prod: 'Producción',
  'getting-started': 'Primeros pasos',

  'splash.unable-to-load-data':
    'No logramos conectarnos con tu jardín. Revisa tu conexión a internet e inténtalo de nuevo.',
  'session.system-status.maintenance.title': 'Estamos en mantenimiento',
  'session.system-status.maintenance.message':
    'Tus programadores siguen regando como estaba previsto. Podrás hacer cambios cuando terminemos.',
  'session.system-status.partially-available.title': 'Algunas cosas no funcionan ahora',
  'session.system-status.partially-available.message':
    'Tus programadores siguen regando como estaba previsto. Estamos arreglando lo demás.',
  'session.system-status.unavailable.title': 'No estamos disponibles ahora',
  'session.system-status.unavailable.message':
    'Tus programadores siguen regando como estaba previsto. Trabajamos para volver pronto.',
  'session.system-status.eta': 'Esperamos terminar: %1$s',
  'log-in': 'Iniciar sesión',

  'flood-sensor.modal.title': 'Alarma de inundación',
  'flood-sensor.modal.see-alert': 'Ver alertas',
};
