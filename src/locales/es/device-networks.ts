/*
 * Words the steps that get a device online in Spanish, by Wi-Fi, by cable or by its SIM card, and
 * the choice of how long a cellular device stays online each day. Many entries come in pairs, a
 * short heading or question and a second text that explains it, so the two halves have to be
 * reworded together. While a connection is being set up the texts ask the user to stay near, and
 * the online messages for cable and cellular release them again.
 */
import type * as english from '../en/device-networks';
import type { TextsOf } from '../languages';

/**
 * A \n inside a text starts a new line, and the own-Wi-Fi instructions use it to put one action on
 * each of three lines. The four cellular schedules each have a label and a matching key ending in
 * .battery; those notes rank the schedules against each other, from once a day (least) through
 * twice a day and half the day to always (most), so a new schedule would affect the wording of the
 * others. The from and until entries read as one phrase: 6:00 and 8:00 give “De 6:00” and “a
 * 8:00”, which is why the second starts in lower case.
 */
export const deviceNetworks: TextsOf<'es', typeof english.deviceNetworks> = {
  'updates.update-wifi': 'Wi-Fi',
  'device-details.update-wi-fi-settings.device-needs-internet':
    'Deja su Wi-Fi anterior por este. Mientras tanto, quédate cerca.',
  'device-details.update-wi-fi-settings.from-list': 'Elegir de la lista',

  'device-details.own-wifi.question': 'Prepáralo para otro Wi-Fi',
  'device-details.own-wifi.why': 'No tiene Bluetooth. Tu celular se comunica con él por su propio Wi-Fi.',
  'updates.update-wifi-settings-g1-instructions-step-1':
    'Ve a tu programador.\nApágalo y vuelve a encenderlo: su propio Wi-Fi queda abierto unos minutos.\nPresiona Siguiente. Quizá tu celular pregunte si debe conectarse.',
  'device-details.another-timer':
    'Tu celular se conectó a otro programador, no a %1$s. Apaga el otro un momento e inténtalo de nuevo.',

  'device-details.cable.online': 'Está en línea por cable',
  'device-details.cable.online.why': 'Ya puedes alejarte.',
  'device-details.cable.offline': 'Conecta el cable de red',
  'device-details.cable.offline.why': 'Un extremo en el dispositivo, el otro en tu módem.',

  'device-details.configure-cellular.title': 'Red celular',
  'device-details.configure-cellular.question': '¿Tiene su tarjeta SIM?',
  'device-details.configure-cellular.body':
    'Con ella se conecta también donde no llega ningún Wi-Fi. Mientras tanto, quédate cerca.',
  'device-details.configure-cellular.connect-cellular': 'Conectar',
  'device-details.cellular.online': 'Está en línea',
  'device-details.cellular.online.why': 'Su red celular lo conecta. Ya puedes alejarte.',

  'device-details.configure-cellular-sleep.title': 'Cuándo está en línea',
  'device-details.cellular-sleep-settings.instructions':
    'Entre esos horarios su red celular descansa, y así ahorra pila. De todos modos riega como estaba previsto.',
  'device-details.cellular-sleep-settings.always-connected': 'Siempre',
  'device-details.cellular-sleep-settings.once-daily': 'Una vez al día',
  'device-details.cellular-sleep-settings.twice-daily': 'Dos veces al día',
  'device-details.cellular-sleep-settings.half-day': 'La mitad del día',
  'device-details.cellular-sleep-settings.always-connected.battery': 'Es lo que más pila gasta',
  'device-details.cellular-sleep-settings.once-daily.battery': 'Es lo que menos pila gasta',
  'device-details.cellular-sleep-settings.twice-daily.battery': 'Gasta poca pila',
  'device-details.cellular-sleep-settings.half-day.battery': 'Gasta mucha pila',
  'device-details.cellular-sleep-settings.online': 'En línea',
  'device-details.cellular-sleep-settings.from': 'De %1$s',
  'device-details.cellular-sleep-settings.until': 'a %1$s',
  'device-details.cellular-sleep-settings.general-time-description':
    'Lo que cambies entretanto le llega cuando vuelva a estar en línea, o de inmediato por Bluetooth.',
};
