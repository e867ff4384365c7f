/*
 * Contains the Italian texts for what is attached to a controller: pumps, rain sensors and flow
 * meters, and which zones belong to each. The entries follow that order and repeat a pattern of
 * asking whether the part exists, explaining why it matters and asking for its zones. The closing
 * entries explain that settings can still be changed while the controller is offline and reach it
 * once it reconnects. All of it is static data, declared against the type of the English table.
 */
import type * as english from '../en/attached';
import type { TextsOf } from '../languages';

export const attached: TextsOf<'it', typeof english.attached> = {
  'attached.press-to-change': 'Premi quello che vuoi cambiare.',
  'attached.count': '%1$s di %2$s',
  'attached.zones': 'Zone %1$s',
  'attached.no-zones': 'Ancora nessuna zona',
  'attached.not-set-up': 'Non configurato',
  'onboarding.pump-connect.jnv.select-pumps': 'Scegli di nuovo',

  'device-details.master-valve-pump-start-setting': 'Pompe',
  'device-details.master-valve-with-zones': 'Ogni pompa e le sue zone',
  'onboarding.pump-connect.jnv.device-has-pumps?': 'C’è una pompa collegata?',
  'attached.pump.why': 'Vale anche una valvola principale, quella che dà acqua a tutte le altre.',
  'attached.pump.zones': 'Quali zone hanno bisogno della pompa\u00A0%1$s?',
  'attached.without-pump': 'Queste zone non hanno una pompa',
  'onboarding.pump-connect.jnv.missing-pumps-description':
    'Va bene se la loro acqua ha già abbastanza pressione.',
  'attached.zones-without-pump': 'Zone senza pompa: %1$s',
  'device-details.pump-zone-delay-settings': 'Ritardi delle pompe',
  'device-details.pump-zone-delay-start': 'Di quanto tempo hanno bisogno le pompe?',
  'attached.pump.start-delay': 'Per partire',
  'attached.pump.start-delay-info': 'La prima zona aspetta questo tempo.',
  'attached.pump.zone-delay': 'Tra due zone',
  'attached.pump.zone-delay-info': 'La zona successiva aspetta questo tempo.',
  'attached.pump.no-delay': 'Nessuno',

  'device-details.rain-sensors.rain-sensor-settings': 'Sensori pioggia',
  'device-details.rain-sensors.rain-sensors-summary': 'Ogni sensore pioggia e le sue zone',
  'attached.rain-sensor.one': 'Sensore pioggia %1$s',
  'attached.rain-sensor.has-any': 'C’è un sensore pioggia collegato?',
  'attached.rain-sensor.why': 'Finché è bagnato, le sue zone non vengono irrigate.',
  'attached.rain-sensor.zones': 'Quali zone aspettano il sensore pioggia\u00A0%1$s?',

  'device-details.flow-meter.flow-meter-setup': 'Flussometri',
  'device-details.flow-meter.flow-meter-summary': 'Quali flussometri ha?',
  'device-details.flow-meter.flow-meter-count': 'Flussometro %1$s',
  'attached.flow-meter.none': 'Nessun flussometro',
  'device-details.flow-meter.model': 'Modello',
  'device-details.flow-meter.what-flow-meter-model': 'Che modello è il flussometro\u00A0%1$s?',
  'attached.flow-meter.where-model': 'Il modello è sull’etichetta.',
  'device-details.flow-meter.enter-custom-values': 'Un altro',
  'device-details.flow-meter.input-note': 'All’app servono allora due valori del suo manuale.',
  'device-details.flow-meter.k-value': 'Valore K',
  'device-details.flow-meter.offset-value': 'Offset',
  'device-details.flow-meter.k-value-offset': 'Valore K %1$s, offset %2$s',
  'device-details.flow-meter.select-zones': 'Quali zone misura il flussometro\u00A0%1$s?',
  'device-details.flow-meter.delete-flow-meter': 'Eliminare il flussometro\u00A0%1$s?',
  'attached.flow-meter.delete-info': 'Le sue zone non vengono più misurate.',

  'settings-disconnected-modal.title': 'In questo momento non è connessa',
  'settings-disconnected-modal.message':
    'Puoi cambiarlo lo stesso. La centralina lo saprà appena si riconnette.',
  'settings-cloud-disconnected-modal.message':
    'Puoi cambiarlo lo stesso. Il programmatore lo saprà appena torna online.',
};
