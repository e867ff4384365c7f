/*
 * Supplies the Spanish wording for the pumps, rain sensors and flow meters connected to a timer,
 * and for settings opened while it is offline. Each kind of equipment gets a question about which
 * zones belong to it, with the equipment's number filled in. Several texts are fragments that rely
 * on a neighbour, so they need to be changed together: "Para arrancar" and "Entre dos zonas"
 * complete the question of how long the pumps need.
 */
import type * as english from '../en/attached';
import type { TextsOf } from '../languages';

export const attached: TextsOf<'es', typeof english.attached> = {
  'attached.press-to-change': 'Toca lo que quieras cambiar.',
  'attached.count': '%1$s de %2$s',
  'attached.zones': 'Zonas %1$s',
  'attached.no-zones': 'Aún no hay zonas',
  'attached.not-set-up': 'Sin configurar',
  'onboarding.pump-connect.jnv.select-pumps': 'Elegir de nuevo',

  'device-details.master-valve-pump-start-setting': 'Bombas',
  'device-details.master-valve-with-zones': 'Cada bomba y sus zonas',
  'onboarding.pump-connect.jnv.device-has-pumps?': '¿Tiene conectada una bomba?',
  'attached.pump.why': 'Una válvula maestra, que deja pasar el agua a todas las demás, también cuenta.',
  'attached.pump.zones': '¿Qué zonas necesitan la bomba\u00A0%1$s?',
  'attached.without-pump': 'Estas zonas no tienen bomba',
  'onboarding.pump-connect.jnv.missing-pumps-description':
    'Está bien si su agua ya tiene suficiente presión.',
  'attached.zones-without-pump': 'Zonas sin bomba: %1$s',
  'device-details.pump-zone-delay-settings': 'Esperas de las bombas',
  'device-details.pump-zone-delay-start': '¿Cuánto tiempo necesitan tus bombas?',
  'attached.pump.start-delay': 'Para arrancar',
  'attached.pump.start-delay-info': 'La primera zona espera ese tiempo.',
  'attached.pump.zone-delay': 'Entre dos zonas',
  'attached.pump.zone-delay-info': 'La siguiente zona espera ese tiempo.',
  'attached.pump.no-delay': 'Nada',

  'device-details.rain-sensors.rain-sensor-settings': 'Sensores de lluvia',
  'device-details.rain-sensors.rain-sensors-summary': 'Cada sensor de lluvia y sus zonas',
  'attached.rain-sensor.one': 'Sensor de lluvia %1$s',
  'attached.rain-sensor.has-any': '¿Tiene conectado un sensor de lluvia?',
  'attached.rain-sensor.why': 'Mientras esté mojado, sus zonas no riegan.',
  'attached.rain-sensor.zones': '¿Qué zonas esperan al sensor de lluvia\u00A0%1$s?',

  'device-details.flow-meter.flow-meter-setup': 'Medidores de caudal',
  'device-details.flow-meter.flow-meter-summary': '¿Qué medidores de caudal tiene?',
  'device-details.flow-meter.flow-meter-count': 'Medidor de caudal %1$s',
  'attached.flow-meter.none': 'Sin medidores de caudal',
  'device-details.flow-meter.model': 'Modelo',
  'device-details.flow-meter.what-flow-meter-model': '¿Cuál es el medidor de caudal\u00A0%1$s?',
  'attached.flow-meter.where-model': 'Su modelo está en la etiqueta.',
  'device-details.flow-meter.enter-custom-values': 'Otro',
  'device-details.flow-meter.input-note': 'Entonces la app necesita dos valores de su manual.',
  'device-details.flow-meter.k-value': 'Valor K',
  'device-details.flow-meter.offset-value': 'Compensación',
  'device-details.flow-meter.k-value-offset': 'Valor K %1$s, compensación %2$s',
  'device-details.flow-meter.select-zones': '¿Qué zonas mide el medidor de caudal\u00A0%1$s?',
  'device-details.flow-meter.delete-flow-meter': '¿Eliminar el medidor de caudal\u00A0%1$s?',
  'attached.flow-meter.delete-info': 'Sus zonas ya no se medirán.',

  'settings-disconnected-modal.title': 'Ahora mismo no tiene conexión',
  'settings-disconnected-modal.message':
    'De todos modos puedes cambiar esto. Tu controlador se entera en cuanto vuelva a conectarse.',
  'settings-cloud-disconnected-modal.message':
    'De todos modos puedes cambiar esto. Tu programador se entera en cuanto vuelva a estar en línea.',
};
