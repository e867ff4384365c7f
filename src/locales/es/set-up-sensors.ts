/*
 * Guides the user in Spanish through setting up flood sensors and their hub, then through choosing
 * when an alarm goes off. The texts follow the physical order of the work: plug in the hub, wake
 * the sensors, scan or pick them, name each room, and put each sensor where water gathers first.
 * Room names and household words are Latin American, and regions.ts holds the pairs for Spain.
 * Changing such a word means looking at that list too.
 */
import type * as english from '../en/set-up-sensors';
import type { TextsOf } from '../languages';

/**
 * The two "-steps" entries hold one instruction per line, parted by \n, so the break is part of
 * the content and not mere layout. The temperature error speaks of "la segunda" and "la primera",
 * which holds only while the low limit is shown before the high one: 5 and 30 fit, 30 and 5 don't.
 * 'onboarding.flood-sensors.count' takes the position first and the total second, as in "Sensor 2
 * de 3". "el boiler" and "del boiler" have separate pairs in regions.ts because "caldera" is
 * feminine and the article changes with it.
 */
export const setUpSensors: TextsOf<'es', typeof english.setUpSensors> = {
  'onboarding.flood-sensors.title': 'Sensores de inundación',
  'onboarding.flood-sensors.get-ready': 'Despiértalos',
  'onboarding.flood-sensors.get-ready-why': 'Por ahora, mantenlos todos cerca de tu celular.',
  'onboarding.preinstruction.fs-steps':
    'Conecta el hub cerca de tu módem Wi-Fi.\nJala la lengüeta de cada sensor hasta que su luz parpadee.',
  'onboarding.preinstruction.find-good-spot': 'Pon cada sensor en su lugar',
  'onboarding.preinstruction.choose-location-to-detect-water':
    'Tiene que estar donde el agua se junta primero.',
  'onboarding.preinstruction.place-steps':
    'Ponlo plano en el piso, en el punto más bajo.\nLo mejor es junto a la lavadora o el boiler, o debajo de un fregadero.',

  'onboarding.flood-sensors.find-quick-step-guide': 'Escanea el código de la caja',
  'onboarding.flood-sensors.select-manually': 'Elegir de una lista',
  'onboarding.flood-sensors.qr-code-error': 'Este código es de otra cosa.',
  'onboarding.flood-sensors.select-device-from-list': '¿Son estos los tuyos?',
  'onboarding.flood-sensors.all-device-on': 'Todos los marcados se configuran, uno tras otro.',
  'onboarding.flood-sensors.not-heard': '%1$s · aún no se detecta',
  'onboarding.flood-sensors.needs-reset': '%1$s · hay que restablecerlo',
  'onboarding.flood-sensors.reset-ends-alarms':
    'Si ya le avisan a alguien, dejarán de hacerlo al restablecerlos.',
  'onboarding.flood-sensors.saving-details': 'Guardando tus dispositivos…',
  'onboarding.flood-sensors.error-saving-details':
    'No pudimos guardarlos todos. Revisa tu conexión a internet e inténtalo de nuevo.',

  'onboarding.flood-sensors.now-sensors': 'Ahora los sensores',
  'onboarding.flood-sensors.need-hub': 'Ahora necesitan un hub',
  'onboarding.flood-sensors.mute': 'Sin un hub no pueden avisarte.',
  'onboarding.flood-sensors.set-up-hub': 'Configurar un hub',
  'onboarding.flood-sensors.by-label': 'Es el que lleva la etiqueta %1$s.',
  'onboarding.flood-sensors.count': 'Sensor %1$s de %2$s',
  'flood-sensor.settings.select-location': '¿Dónde está?',
  'onboarding.flood-sensors.locate-blinking-sensor': 'Ahora está parpadeando. Una alarma te dirá el cuarto.',
  'onboarding.flood-sensors.blink-again': 'Que parpadee de nuevo',
  'flood-sensor.default-room.basement': 'Sótano',
  'flood-sensor.default-room.bathroom': 'Baño',
  'flood-sensor.default-room.bedroom': 'Recámara',
  'flood-sensor.default-room.furnace-room': 'Cuarto del boiler',
  'flood-sensor.default-room.kitchen': 'Cocina',
  'flood-sensor.default-room.laundry-room': 'Cuarto de lavado',
  'flood-sensor.default-room.living-room': 'Sala',
  'flood-sensor.settings.custom-location': 'Otro lugar',
  'flood-sensor.settings.custom-location-name': '¿Qué cuarto?',

  'flood-sensor.settings.title': 'Alarmas',
  'flood-sensor.settings.question': '¿Cuándo debe avisarte?',
  'flood-sensor.settings.always-when-wet': 'Cuando se moja, siempre avisa.',
  'temp-alert-settings': 'Temperatura',
  'flood-sensor.settings.low-temp': 'Más frío que',
  'flood-sensor.settings.high-temp': 'Más calor que',
  'flood-sensor.settings.set-temp-settings': 'Una helada puede reventar una tubería.',
  'flood-sensor.settings.ensure-temp-order': 'La segunda tiene que ser mayor que la primera.',
  'flood-sensor.settings.when-wet': 'Cuando se moja',
  'flood-sensor.settings.auto-shut-off': 'Cortar el agua',
  'flood-sensor.settings.auto-shut-off-description': 'Necesita una válvula de agua conectada',
};
