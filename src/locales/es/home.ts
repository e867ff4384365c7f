/*
 * Provides the Spanish texts of the home screen in two tables, one for connection, weather and
 * notices, the other for pauses in watering. Most notices pair a title with a body that says what
 * still works before it says what to do. A key's prefix does not tell which table holds it:
 * entries starting with “home.” are in both, and in the tables for dials and faults as well.
 */
import type * as english from '../en/home';
import type { TextsOf } from '../languages';

/**
 * The offline notice has one title and three bodies, because the advice depends on the device:
 * check mains power and Wi-Fi, check the hub, or walk up and use Bluetooth. Each makes continued
 * watering depend on power or batteries, so a body used for the wrong device would point to the
 * wrong thing. The battery dialogs have two levels, one that leaves some weeks and one that asks
 * for a change the same day. A device that was removed or is no longer shared has its own message,
 * apart from the one shown after the user gives up access.
 */
export const home: TextsOf<'es', typeof english.home> = {
  'switch-devices.title': 'Elegir otro dispositivo',
  'home.switching-device': 'Abriendo tu dispositivo…',
  'home.connecting': 'Conectando…',
  'home.asleep': 'En reposo',
  'home.no-connection': 'Sin conexión',
  'home.connecting-to-tavlo-servers': 'Conectando con tu jardín…',
  'control-via-bluetooth': 'Conectar por Bluetooth',
  'connecting-bluetooth': 'Conectando por Bluetooth…',
  'disconnect-bluetooth': 'Cortar la conexión Bluetooth',
  'home.about-bluetooth': 'Cerca del programador, Bluetooth funciona también sin Wi-Fi ni internet.',
  'updates.update-ethernet-settings': 'Ajustes del cable',
  'updates.update-cellular-settings': 'Ajustes de la red celular',
  'updates.update-wifi-settings': 'Ajustes de Wi-Fi',

  'weather-sunny': 'Soleado',
  'weather-partly-cloudy': 'Medio nublado',
  'weather-cloudy': 'Nublado',
  'weather-windy': 'Con viento',
  'weather-rain': 'Lluvia',
  'weather-snow': 'Nieve',
  'weather-unknown': 'Clima desconocido',

  'home.water-manually': 'Regar ahora',
  'home-screen.pdg-notice':
    'Para regar ahora o poner una pausa por lluvia, acércate al programador y conéctate por Bluetooth.',
  'for-you.schedule': 'Mi jardín',

  'home.device-offline.title': 'Tu programador no tiene conexión',
  'home.device-offline.body':
    'Si tiene corriente, sigue regando como estaba previsto. Revisa primero la corriente y después tu Wi-Fi.',
  'home.device-offline.body-hub':
    'Si sus pilas están bien, sigue regando como estaba previsto. Revisa que su hub tenga corriente y Wi-Fi.',
  'home.device-offline.body-dp':
    'Si sus pilas están bien, sigue regando como estaba previsto. Para ver cómo está, acércate y conéctate por Bluetooth.',
  'home.cellular_connection_activating.title': 'Tu programador se está preparando',
  'home.cellular_connection_activating':
    'Su conexión celular se está activando. Puede tardar hasta un día; no tienes que hacer nada.',
  'home.cellular_connection_failed.title': 'Sin red celular',
  'home.cellular_connection_failed':
    'Tu programador sigue regando como estaba previsto, pero no alcanza la red celular.',
  'home.cellular.get-help': 'Pedir ayuda',
  'home.cellular_sleeping.tittle': 'Tu programador está en reposo',
  'home.cellular_sleeping.body':
    'Ahorra energía y sigue regando como estaba previsto. Mientras tanto puedes usarlo por Bluetooth. Despierta: %1$s',
  'home.device-low-battery.title': 'Es hora de cambiar las pilas',
  'home.device-low-battery':
    'Las pilas están casi agotadas. Cámbialas ahora para que tu programador todavía pueda cerrar su válvula.',
  'home.no-timers.title': '¡A regar tu jardín!',
  'home.no-timers.body': 'Agrega tu primer programador. Toma unos diez minutos.',
  'home.no-timers.add-a-timer': 'Agregar un programador',
  'device-details.timer-run-mode': 'El riego está apagado',
  'home-screen.device-off-mode': 'Tus programas no se ejecutarán hasta que vuelvas a encender el riego.',
  'home-screen.enable-watering': 'Encender el riego',
  'home-screen.enabling-watering': 'Encendiendo el riego…',

  'no-zones.title': 'Aún no hay zonas',
  'home.zones-needed-to-water': 'Configura las zonas que riega tu programador y luego vuelve aquí.',
  'home.more-zones-than-num-stations.title': 'Demasiadas zonas',
  'home.more-zones-than-num-stations':
    'Aquí hay más zonas de las que tu programador puede regar. Elimina las que no tiene.',
  'home.device-removed.title': '%1$s ya no está',
  'home.device-removed.body': 'Se eliminó, o ya no se comparte contigo.',
  'home.next-device.title': 'Ahora en Inicio: %1$s',
  'home.next-device.body': 'Has renunciado a tu acceso al otro.',
  'modals.low-battery.title': 'Queda poca pila',
  'modals.low-battery.body': 'Todavía dura unas semanas. Ten pilas nuevas a la mano.',
  'modals.critical-low-battery.title': 'La pila está casi agotada',
  'modals.critical-low-battery.body': 'Cámbiala hoy: sin ella no se riega nada.',
  'modals.dp41-factory-reset.title': 'Hay que restablecer tu programador',
  'modals.dp41-factory-reset.body':
    'Ya no obedece. Restablece sus ajustes de fábrica y vuelve a conectarte con él.',
  'modals.dp41-factory-reset.i-have-reset': 'Ya lo restablecí',
  'home.admin-user': 'Esta es una cuenta de administración',
  'home.admin-user-message': 'La app es para las personas y sus jardines. Inicia sesión con otra cuenta.',
};

/**
 * Kept as a separate export, with its own English counterpart for the type. Setting a pause exists
 * for rain only, while ending one has a text each for rain, wind and frost, since those pauses can
 * also come from the weather. The manual entry names the pause, whereas the weather entries say
 * that watering is paused and why. The until text expects a day that fits after “el”, then a time:
 * “lunes” and “6:00” give “Los programas vuelven a regar el lunes, 6:00”. The remaining time takes
 * a finished phrase, so “2 días” becomes “2 días más”.
 */
export const rainDelay: TextsOf<'es', typeof english.rainDelay> = {
  'home.rain-delay': 'Pausa por lluvia',
  'home.rain-delay-x-hours': '%1$s horas',
  'home.rain-delay-x-days': '%1$s días',
  'home.rain-delay-until': 'Los programas vuelven a regar el %1$s, %2$s',
  'home-screen.delay.manual': 'Pausa por lluvia',
  'home-screen.delay.rain': 'En pausa por lluvia',
  'home-screen.delay.wind': 'En pausa por viento',
  'home-screen.delay.freeze': 'En pausa por heladas',
  'home-screen.delay.left': '%1$s más',
  'home-screen.change-delay-sensitivity': '¿Muchas pausas?',
  'device-details.weather-adjustments': 'Ajustes del clima',

  'home.clear-rain-delay': 'Terminar pausa por lluvia',
  'home.clear-wind-delay': 'Terminar pausa por viento',
  'home.clear-freeze-delay': 'Terminar pausa por heladas',
  'manual-watering-status-modal.setting-rain-delay': 'Poniendo la pausa por lluvia…',
  'manual-watering-status-modal.clearing-rain-delay': 'Terminando la pausa por lluvia…',
  'manual-watering-status-modal.clearing-wind-delay': 'Terminando la pausa por viento…',
  'manual-watering-status-modal.clearing-freeze-delay': 'Terminando la pausa por heladas…',
};
