/*
 * Supplies the Portuguese wording for setting up what is wired to a timer: pumps, rain sensors and
 * flow meters. The three groups share a pattern, with a numbered name for each item and a question
 * about which zones belong to it, and pumps and rain sensors also ask whether one is there at all.
 * Pumps add two waiting times, and flow meters add a model or two numbers typed in from the
 * manual.
 */
import type * as english from '../en/attached';
import type { TextsOf } from '../languages';

export const attached: TextsOf<'pt', typeof english.attached> = {
  'attached.press-to-change': 'Toque no que quiser mudar.',
  'attached.count': '%1$s de %2$s',
  'attached.zones': 'Zonas %1$s',
  'attached.no-zones': 'Nenhuma zona ainda',
  'attached.not-set-up': 'Não configurado',
  'onboarding.pump-connect.jnv.select-pumps': 'Escolher de novo',

  'device-details.master-valve-pump-start-setting': 'Bombas',
  'device-details.master-valve-with-zones': 'Cada bomba e suas zonas',
  'onboarding.pump-connect.jnv.device-has-pumps?': 'Há uma bomba ligada a ele?',
  'attached.pump.why': 'Uma válvula mestra, que deixa passar a água para todas as outras, também conta.',
  'attached.pump.zones': 'Quais zonas precisam da bomba\u00A0%1$s?',
  'attached.without-pump': 'Estas zonas não têm bomba',
  'onboarding.pump-connect.jnv.missing-pumps-description':
    'Tudo bem, se a água delas já tiver pressão suficiente.',
  'attached.zones-without-pump': 'Zonas sem bomba: %1$s',
  'device-details.pump-zone-delay-settings': 'Esperas da bomba',
  'device-details.pump-zone-delay-start': 'De quanto tempo suas bombas precisam?',
  'attached.pump.start-delay': 'Para ligar',
  'attached.pump.start-delay-info': 'A primeira zona espera esse tempo.',
  'attached.pump.zone-delay': 'Entre duas zonas',
  'attached.pump.zone-delay-info': 'A próxima zona espera esse tempo.',
  'attached.pump.no-delay': 'Nenhuma',

  'device-details.rain-sensors.rain-sensor-settings': 'Sensores de chuva',
  'device-details.rain-sensors.rain-sensors-summary': 'Cada sensor de chuva e suas zonas',
  'attached.rain-sensor.one': 'Sensor de chuva %1$s',
  'attached.rain-sensor.has-any': 'Há um sensor de chuva ligado a ele?',
  'attached.rain-sensor.why': 'Enquanto ele está molhado, suas zonas não são regadas.',
  'attached.rain-sensor.zones': 'Quais zonas esperam pelo sensor de chuva\u00A0%1$s?',

  'device-details.flow-meter.flow-meter-setup': 'Medidores de vazão',
  'device-details.flow-meter.flow-meter-summary': 'Que medidores de vazão ele tem?',
  'device-details.flow-meter.flow-meter-count': 'Medidor de vazão %1$s',
  'attached.flow-meter.none': 'Nenhum medidor de vazão',
  'device-details.flow-meter.model': 'Modelo',
  'device-details.flow-meter.what-flow-meter-model': 'Qual é o medidor de vazão\u00A0%1$s?',
  'attached.flow-meter.where-model': 'O modelo está na etiqueta.',
  'device-details.flow-meter.enter-custom-values': 'Outro',
  'device-details.flow-meter.input-note': 'Então o app precisa de dois números do manual dele.',
  'device-details.flow-meter.k-value': 'Valor K',
  'device-details.flow-meter.offset-value': 'Offset',
  'device-details.flow-meter.k-value-offset': 'Valor K %1$s, offset %2$s',
  'device-details.flow-meter.select-zones': 'Quais zonas o medidor de vazão\u00A0%1$s mede?',
  'device-details.flow-meter.delete-flow-meter': 'Excluir o medidor de vazão\u00A0%1$s?',
  'attached.flow-meter.delete-info': 'As zonas dele deixam de ser medidas.',

  'settings-disconnected-modal.title': 'Ele não está conectado agora',
  'settings-disconnected-modal.message':
    'Você pode mudar isso mesmo assim. O controlador fica sabendo quando se conectar de novo.',
  'settings-cloud-disconnected-modal.message':
    'Você pode mudar isso mesmo assim. O programador fica sabendo quando estiver online de novo.',
};
