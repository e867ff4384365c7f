/*
 * Explains controller faults to the user in Italian, in two layers: short summaries for the home
 * screen and a title with advice for each kind of fault. A fault's title and its advice are
 * separate entries linked only by the `.description` suffix, so a new kind needs both.
 */
import type * as english from '../en/faults';
import type { TextsOf } from '../languages';

/**
 * The summaries expect different arguments: one zone ("Prato ha un problema con i cavi"), a list
 * of zones ("Le zone 2, 3 hanno…"), or a count ("segnala 3 problemi"). `several-faults` is worded
 * for the plural, so a count of 1 does not suit it. Three flow texts concern water passing during
 * irrigation: too much, too little or none. `valve_off_flow_detected` is the opposite case, water
 * running with all valves closed, and therefore tells the user to shut the water off. The
 * dismissal text says a message goes only once the controller finds all well.
 */
export const faults: TextsOf<'it', typeof english.faults> = {
  'home.zone-fault': '%1$s ha un problema con i cavi',
  'home.zone-faults': 'Le zone %1$s hanno un problema con i cavi',
  'home.several-faults': 'Il programmatore segnala %1$s problemi',
  'home.see-faults': 'Tocca per sapere cosa controllare',
  'stations-colon-format': 'Zone: %1$s',
  'faults.how-to-clear': 'Come eliminarlo',
  'faults.see-details': 'Vedi i dettagli',
  'faults.dismiss.title': 'Come far sparire un avviso',
  'faults.dismiss.body':
    'Sistema ciò che non va, poi irriga la zona per un minuto. Il messaggio sparisce quando il programmatore vede che è tutto a posto.',

  'faults.station_fault': 'Problema con i cavi',
  'faults.station_fault.description':
    'Il programmatore non riesce ad aprire la valvola. Controlla i fili sulla valvola e sul programmatore.',
  'faults.pump_fault': 'Problema con la pompa',
  'faults.pump_fault.description':
    'Il programmatore ha trovato un problema con la pompa o la valvola principale. Controlla i cavi, poi irriga una zona per provare.',
  'faults.battery_fault': 'Batterie scariche',
  'faults.battery_fault.description':
    'La batteria non riesce più ad azionare le valvole. Inserisci batterie nuove.',
  'faults.smart_accessory_fault': 'Problema con un modulo',
  'faults.smart_accessory_fault.description':
    'Un modulo valvole non risponde. Controlla il cavo e l’alimentazione.',
  'faults.voltage_boost_circuit_fail': 'Problema di alimentazione',
  'faults.voltage_boost_circuit_fail.description':
    'Il programmatore non ha abbastanza energia per aprire la valvola. Inserisci batterie nuove; se non basta, contatta l’assistenza.',
  'faults.valve_on_high_flow_detected': 'Portata alta',
  'faults.valve_on_high_flow_detected.description':
    'Durante l’irrigazione è passata più acqua del solito. Cerca un tubo o un irrigatore rotto.',
  'faults.valve_on_low_flow_detected': 'Portata bassa',
  'faults.valve_on_low_flow_detected.description':
    'Durante l’irrigazione è passata meno acqua del solito. Cerca un filtro intasato o una valvola aperta a metà.',
  'faults.valve_on_no_flow_detected': 'Nessuna portata',
  'faults.valve_on_no_flow_detected.description':
    'Durante l’irrigazione non è passata acqua. Controlla che l’acqua sia aperta.',
  'faults.valve_off_flow_detected': 'Perdita',
  'faults.valve_off_flow_detected.description':
    'L’acqua scorre anche se tutte le valvole sono chiuse. Chiudi l’acqua e cerca la perdita.',
  'faults.general_fault': 'Problema con il dispositivo',
  'faults.general_fault.description':
    'Il dispositivo ha segnalato un problema. Controlla i cavi e l’alimentazione.',
};
