/*
 * Puts wiring, pump, power and flow problems into Portuguese for the home screen and for the page
 * that explains each one. Under 'faults.', a kind of problem has a short title at its own key and
 * advice at the same key plus '.description'. A new kind therefore needs both entries, here and in
 * the English table that gives this one its type.
 */
import type * as english from '../en/faults';
import type { TextsOf } from '../languages';

/**
 * Singular and plural are separate entries, because the verb changes and the plural already says
 * "As zonas": "Zona 3" fits 'home.zone-fault', while "2, 5" fits 'home.zone-faults'. The flow
 * titles depend on whether a valve is open: high, low or no flow concern a running watering,
 * whereas 'valve_off_flow_detected' means water moves with all valves closed, so its advice starts
 * with shutting the supply. 'general_fault' names no cause and keeps its advice broad.
 */
export const faults: TextsOf<'pt', typeof english.faults> = {
  'home.zone-fault': '%1$s tem um problema na fiação',
  'home.zone-faults': 'As zonas %1$s têm um problema na fiação',
  'home.several-faults': 'Seu programador encontrou %1$s problemas',
  'home.see-faults': 'Toque para ver o que verificar',
  'stations-colon-format': 'Zonas: %1$s',
  'faults.how-to-clear': 'Como resolver',
  'faults.see-details': 'Ver detalhes',
  'faults.dismiss.title': 'Como limpar um alerta',
  'faults.dismiss.body':
    'Conserte o que está errado e regue a zona por um minuto. A mensagem some quando o programador vê que está tudo bem.',

  'faults.station_fault': 'Problema na fiação',
  'faults.station_fault.description':
    'O programador não consegue abrir a válvula. Verifique os fios na válvula e no programador.',
  'faults.pump_fault': 'Problema na bomba',
  'faults.pump_fault.description':
    'O programador encontrou um problema na bomba ou na válvula mestra. Verifique a fiação e regue uma zona para testar.',
  'faults.battery_fault': 'Pilhas gastas',
  'faults.battery_fault.description':
    'A bateria não consegue mais acionar as válvulas. Coloque pilhas novas.',
  'faults.smart_accessory_fault': 'Problema em um módulo',
  'faults.smart_accessory_fault.description':
    'Um módulo de válvulas não responde. Verifique o cabo e se ele tem energia.',
  'faults.voltage_boost_circuit_fail': 'Problema de energia',
  'faults.voltage_boost_circuit_fail.description':
    'O programador não junta energia suficiente para abrir a válvula. Coloque pilhas novas; se não adiantar, fale com o suporte.',
  'faults.valve_on_high_flow_detected': 'Vazão alta',
  'faults.valve_on_high_flow_detected.description':
    'Passou mais água do que o normal durante a rega. Procure um cano ou aspersor quebrado.',
  'faults.valve_on_low_flow_detected': 'Vazão baixa',
  'faults.valve_on_low_flow_detected.description':
    'Passou menos água do que o normal durante a rega. Procure um filtro entupido ou uma válvula meio fechada.',
  'faults.valve_on_no_flow_detected': 'Sem vazão',
  'faults.valve_on_no_flow_detected.description':
    'Não passou água durante a rega. Verifique se o registro está aberto.',
  'faults.valve_off_flow_detected': 'Vazamento',
  'faults.valve_off_flow_detected.description':
    'A água corre mesmo com todas as válvulas fechadas. Feche o registro e procure o vazamento.',
  'faults.general_fault': 'Problema no dispositivo',
  'faults.general_fault.description': 'O dispositivo relatou um problema. Verifique a fiação e a energia.',
};
