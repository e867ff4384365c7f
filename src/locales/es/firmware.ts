/*
 * Accompanies a firmware update in Spanish, from the offer and the low-battery warning through
 * progress to success, failure or a needed reset. The title changes with the phase while a line
 * below it gives the reason or what to do. Starting and sending share one wording, so the title
 * stays the same when the update passes from one to the other. Further entries cover devices
 * without a connection, the list of versions and a simulated update.
 */
import type * as english from '../en/firmware';
import type { TextsOf } from '../languages';

export const firmware: TextsOf<'es', typeof english.firmware> = {
  updates: 'Actualización',
  'updates.up-to-date': 'Actualizado',
  'updates.available': 'Disponible',
  'updates.your-device': 'tu dispositivo',

  'update-firmware-modal.checking-firmware': 'Buscando actualizaciones',
  'updates.device-up-to-date': '%1$s: todo actualizado',
  'updates.starting-update': 'Actualizando %1$s',
  'updates.sending-blocks': 'Actualizando %1$s',
  'updates.installing': 'Ya casi',
  'updates.finished': '%1$s: todo actualizado',
  'updates.error': 'La actualización se interrumpió',
  'updates.not-begun': 'La actualización aún no ha empezado',
  'updates.updating-firmware-on-device': 'Para que pueda hacer todo lo que la app puede.',
  'updates.installing-it': 'Está probando su nuevo software.',
  'updates.firmware-update-complete-message': 'Sigue como antes.',
  'updates.progress': 'Actualización de %1$s',
  'updates.parts': 'Parte %1$s de %2$s',
  'updates.kilobytes': '%1$s de %2$s\u00A0KB',
  'updates.bluetooth-range': 'Quédate cerca',
  'updates.do-not-turn-off-device': 'No lo apagues',

  'updates.error-message':
    'No se perdió nada, funciona como antes. Ponte a su lado, deja la app abierta e inténtalo de nuevo.',
  'updates.error-message.cloud':
    'No se perdió nada, funciona como antes. Revisa que esté en línea e inténtalo de nuevo.',
  'updates.error-message.stuck':
    'No puede regar hasta tener su nuevo software. Ponte a su lado, deja la app abierta e inténtalo de nuevo.',
  'updates.error-message.no-image':
    'El nuevo software no llegó a tu celular. Revisa tu conexión a internet e inténtalo de nuevo.',
  'updates.error-message.not-heard': 'Todavía no dice cómo le fue. Ponte a su lado e inténtalo de nuevo.',
  'updates.error-message.pull-battery':
    'Todavía no dice cómo le fue. Quítale las pilas, vuelve a ponerlas e inténtalo de nuevo.',
  'updates.error-message.interrupted':
    'Tu celular tuvo que conectarse a otro dispositivo. Ponte al lado de este e inténtalo de nuevo.',
  'updates.skip': 'Omitir por ahora',
  'updates.set-up-later': 'Configurarlo después',

  'updates.update-taking-longer-than-expected': 'Esto tarda más de lo normal.',
  'updates.you-may-continue-to-use-the-app': 'Puedes seguir usando la app.',
  'updates.continue-in-background': 'No esperar',

  'updates.instruct-factory-reset': 'Ahora restablece tu programador',
  'update-firmware-modal.needs-factory-reset.dp41':
    'Ya tiene su nuevo software, pero olvidó sus ajustes. Mantén presionado su botón durante 10 segundos, hasta que la luz se ponga roja.',
  'onboarding.bootloader-recovery.press-next-after-reset': 'Así la app podrá encontrarlo otra vez.',
  'onboarding.bootloader-recovery.i-reset-my-device': 'Ya lo restablecí',

  'updates.ask-update': 'Hay una actualización',
  'updates.ask-update.text': '%1$s lo recibe en unos minutos. Quédate cerca hasta entonces.',
  'updates.update-now': 'Actualizar',
  'updates.not-now': 'Ahora no',
  'updates.low-battery.title': 'Queda poca pila',
  'updates.low-battery.body':
    'Si se agota durante la actualización, tu dispositivo deja de funcionar hasta que tenga pilas nuevas. Mejor cámbialas primero.',
  'updates.anyway': 'Actualizar de todos modos',

  'updates.connect-to-enable-updates': 'No tiene conexión',
  'updates.connected-device-can-update-firmware': 'Se actualiza por tu Wi-Fi.',
  'updates.get-connected': 'Conectarlo',

  'downgrade-firmware': 'Todas las versiones',
  'updates.version': 'Versión %1$s',
  'updates.fake': '¿Simular una actualización?',
  'updates.fake.text': 'El software del dispositivo está actualizado. ¿Quieres simular una actualización?',
  'updates.fake.no': '¡No, déjame en paz!',
  'updates.fake.yes': '¡Simular!',

  'background-action.firmware-upgrade-task.title': 'Actualizaciones de software',
};
