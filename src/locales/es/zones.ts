/*
 * Gives the Spanish texts for a zone and the tasks around it: its details and watering times,
 * measuring its flow, correcting its soil moisture, taking its photo, and adding or deleting
 * zones. The keys are shared with the English table, whose type shapes the annotation on the
 * constant. Longer messages usually pair with a short title or button under a neighbouring key, so
 * the two should be reworded together to keep question and explanation in agreement.
 */
import type * as english from '../en/zones';
import type { TextsOf } from '../languages';

/**
 * A doubled percent sign stands for a literal one: 'budget-label-format' filled with "80" becomes
 * "al 80%", because %1$s takes the argument and %% collapses to a single sign. The zone test's
 * half minute is written out in words in three help messages (plain, with a pump, with a hose
 * tap), so a different test length means changing all three. The two deletion warnings differ in
 * scope: for one zone the programs merely stop watering it, for all zones the programs go as well.
 * Both tell the user that nothing is removed until saving, which must stay true of the screen that
 * shows them.
 */
export const zones: TextsOf<'es', typeof english.zones> = {
  'zone.no-zones': 'Agregar zonas',
  'zone.soil-moisture': 'Humedad del suelo',
  'zone.serial-number': 'Módulo %1$s',
  'zone.zone-fault': 'Problema de cableado',
  'zone.potentially-over-watering': 'Se riega dos veces',
  'smart-watering-enabled': 'El riego inteligente está encendido',

  'zone.gone': 'Esta zona ya no existe',
  'zone.detail': 'Zona',
  'zone.change-photo': 'Cambiar la foto',
  'zone.edit-name': 'Cambiar el nombre',
  'zone.zone-fault.message':
    '%1$s tiene un problema de cableado. Revisa los cables en su válvula y en el programador, y luego prueba la zona.',
  'zone.scheduled-run-times': 'Duraciones',
  'zone.detail.runtime-format': '%1$s, %2$s veces al día',
  'budget-label-format': 'al %1$s%%',
  'zone.potentially-over-watering-message':
    'El riego inteligente le da a esta zona lo que necesita. Estos programas la riegan además.',
  'zone.delete-program': '¿Eliminar %1$s?',
  'zone.delete-program.message': 'Este programa no riega ninguna otra zona.',
  'watering-events': 'Riego',
  'zone.last-watering': 'Último',
  'zone.next-watering': 'Próximo',
  'zone.not-watered': 'Aún no',
  'zone.smart-next': 'Cuando el suelo lo necesite',
  'zone.not-scheduled': 'No previsto',
  'zone.flow-sensor-data': 'Flujo de agua',
  'zone.flow-rate': 'Caudal',
  'zone.recalibrate-flow-rate': 'Medir de nuevo',
  'zone.correct-moisture': 'Toca para corregirla',
  'zone.test-time': 'Probar la zona',

  'zone.flow-calibration': 'Medir el caudal',
  'zone.flow-volume': 'Hasta ahora',
  'zone.recalibration.start': 'Medir',
  'zone.recalibration.test-finished': 'Listo: el caudal de esta zona es de %1$s.',
  'zone.recalibration.too-short':
    'Fue muy poco tiempo para medir. Mide de nuevo y deja que la zona riegue hasta el final.',
  'zone.recalibration.flow-too-low-message':
    'Pasaron menos de %1$s. Revisa que el agua esté abierta y que la válvula de la zona se abra, y mide de nuevo.',
  'onboarding.zone-test.help-message':
    'La zona riega medio minuto. Mientras tanto, cierra toda otra salida de agua para que solo cuente esta zona.',
  'onboarding.zone-test.help-message-pump':
    'En cuanto arranca su bomba, la zona riega medio minuto. Mientras tanto, cierra toda otra salida de agua para que solo cuente esta zona.',
  'onboarding.zone-test.help-message-hose-tap':
    'La zona riega medio minuto. Abre la llave por completo y deja correr la manguera como siempre.',

  'soil-moisture-level': 'Humedad del suelo',
  'zone.soil-moisture.accuracy':
    'Así de húmedo creemos que está el suelo de %1$s. Mete un dedo: si se siente distinto, corrígelo.',
  'zone.soil-moisture.good-start-value':
    'Después de una buena lluvia está lleno. Cuando las plantas empiezan a marchitarse está vacío.',
  'zone.soil-moisture.drag-to-adjust': 'Desliza el agua hacia arriba o hacia abajo',

  photo: 'Foto',
  'choose-from-library': 'Elegir una foto',
  'modals.image-picker.enable-permissions': 'Sin acceso a la cámara',
  'modals.image-picker.enable-camera-permissions':
    'Permite la cámara en los ajustes de tu celular y luego toma la foto.',
  'app-settings': 'Abrir ajustes',

  'add-all': 'Agregar todas',
  'remove-all': 'Quitar todas',
  'zones.number-unknown': '¿Cuántas zonas hay?',
  'zones.number-unknown.message': 'Tu programador aún no lo ha dicho. Revisa que tenga corriente y conexión.',
  'zone.now-watering': 'Se está regando: %1$s',
  'zone.add': 'Agregar %1$s',
  'zone.delete-zone': '¿Eliminar %1$s?',
  'zones.delete-one-zones-warning':
    'También se van su nombre, su foto y sus ajustes, y ningún programa la riega ya. Eso ocurre al guardar.',
  'zone.delete-all-zones': '¿Eliminar todas las zonas?',
  'zones.delete-all-zones-warning':
    'También se van sus nombres, fotos y ajustes, y todos los programas. Eso ocurre al guardar.',
  'zones.choose-all': 'Elegir todas',
  'zones.choose-none': 'No elegir ninguna',
};
