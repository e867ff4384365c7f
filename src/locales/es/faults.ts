/*
 * Explains device faults in Spanish, from a one-line notice on the home screen to the advice for a
 * single fault. Each fault has a title under its own key and a longer text under the same key with
 * .description added, so a new fault needs both. The descriptions first say what was noticed and
 * then what to check, which keeps them useful to someone standing at the device.
 */
import type * as english from '../en/faults';
import type { TextsOf } from '../languages';

/**
 * One faulty zone fills the start of its sentence, while several go in as a list: “2, 5” gives
 * “Las zonas 2, 5 tienen un problema de cableado”. The third notice takes a count instead. Of the
 * four flow faults, high, low and none describe water during a run, whereas the leak text is for
 * water that flows with the valves closed; exchanging them would send the user to the wrong place.
 * The dismiss text says that an alert goes away once the timer sees the repair, after a minute of
 * watering, and not by a tap.
 */
export const faults: TextsOf<'es', typeof english.faults> = {
  'home.zone-fault': '%1$s tiene un problema de cableado',
  'home.zone-faults': 'Las zonas %1$s tienen un problema de cableado',
  'home.several-faults': 'Tu programador informa de %1$s problemas',
  'home.see-faults': 'Toca para ver qué revisar',
  'stations-colon-format': 'Zonas: %1$s',
  'faults.how-to-clear': 'Cómo resolverlo',
  'faults.see-details': 'Ver detalles',
  'faults.dismiss.title': 'Cómo quitar una alerta',
  'faults.dismiss.body':
    'Arregla lo que está mal y riega la zona un minuto. El mensaje desaparece cuando el programador ve que todo está bien.',

  'faults.station_fault': 'Problema de cableado',
  'faults.station_fault.description':
    'El programador no puede abrir la válvula. Revisa los cables en la válvula y en el programador.',
  'faults.pump_fault': 'Problema con la bomba',
  'faults.pump_fault.description':
    'El programador detectó un problema en la bomba o la válvula maestra. Revisa su cableado y riega una zona para probarla.',
  'faults.battery_fault': 'Pilas agotadas',
  'faults.battery_fault.description': 'Las pilas ya no pueden accionar las válvulas. Pon pilas nuevas.',
  'faults.smart_accessory_fault': 'Problema con un módulo',
  'faults.smart_accessory_fault.description':
    'Un módulo de válvulas no responde. Revisa su cable y que tenga corriente.',
  'faults.voltage_boost_circuit_fail': 'Problema de corriente',
  'faults.voltage_boost_circuit_fail.description':
    'El programador no junta la energía para abrir su válvula. Pon pilas nuevas; si no sirve, contacta a soporte.',
  'faults.valve_on_high_flow_detected': 'Caudal alto',
  'faults.valve_on_high_flow_detected.description':
    'Durante el riego salió más agua de lo normal. Busca una tubería o un aspersor roto.',
  'faults.valve_on_low_flow_detected': 'Caudal bajo',
  'faults.valve_on_low_flow_detected.description':
    'Durante el riego salió menos agua de lo normal. Busca un filtro tapado o una válvula a medio cerrar.',
  'faults.valve_on_no_flow_detected': 'Sin caudal',
  'faults.valve_on_no_flow_detected.description':
    'No salió agua durante el riego. Revisa que el agua esté abierta.',
  'faults.valve_off_flow_detected': 'Fuga',
  'faults.valve_off_flow_detected.description':
    'Sale agua aunque todas las válvulas están cerradas. Cierra el agua y busca una fuga.',
  'faults.general_fault': 'Problema con el dispositivo',
  'faults.general_fault.description':
    'El dispositivo informó de un problema. Revisa su cableado y su corriente.',
};
