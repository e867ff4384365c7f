/*
 * German wording for wiring, battery, flow and device faults, from the short notice on the home
 * screen to the advice for each fault. The object holds constant strings and runs no logic. Both
 * imports are type-only, so they vanish when compiled and this module loads neither the English
 * texts nor the languages module at run time. The annotation ties the German entries to the type
 * of the English ones.
 */
import type * as english from '../en/faults';
import type { TextsOf } from '../languages';

/**
 * Keys are flat strings, and a dot in them is just a character. That is why 'faults.station_fault'
 * can hold the short name while 'faults.station_fault.description' holds the advice beside it;
 * nested objects could not do both under one name. A new fault therefore needs two entries here, a
 * name and a description. In 'home.zone-fault' the value is the subject of a singular verb, while
 * 'home.zone-faults' puts it after "Die Zonen" with a plural verb, so a list such as "2, 5"
 * belongs in the second. The descriptions take no values and can be shown as they are.
 */
export const faults: TextsOf<'de', typeof english.faults> = {
  'home.zone-fault': '%1$s hat ein Kabelproblem',
  'home.zone-faults': 'Die Zonen %1$s haben ein Kabelproblem',
  'home.several-faults': 'Dein Timer meldet %1$s Probleme',
  'home.see-faults': 'Tippe, um zu sehen, was zu prüfen ist',
  'stations-colon-format': 'Zonen: %1$s',
  'faults.how-to-clear': 'So verschwindet die Meldung',
  'faults.see-details': 'Einzelheiten ansehen',
  'faults.dismiss.title': 'So verschwindet eine Meldung',
  'faults.dismiss.body':
    'Behebe das Problem und bewässere die Zone dann eine Minute lang. Die Meldung verschwindet, sobald der Timer merkt, dass alles in Ordnung ist.',

  'faults.station_fault': 'Kabelproblem',
  'faults.station_fault.description':
    'Der Timer kann das Ventil nicht öffnen. Prüfe die Kabel am Ventil und am Timer.',
  'faults.pump_fault': 'Problem mit der Pumpe',
  'faults.pump_fault.description':
    'Mit der Pumpe oder dem Hauptventil stimmt etwas nicht. Prüfe die Kabel und bewässere dann zur Probe eine Zone.',
  'faults.battery_fault': 'Batterie leer',
  'faults.battery_fault.description':
    'Die Batterie ist zu schwach, um die Ventile zu schalten. Lege neue Batterien ein.',
  'faults.smart_accessory_fault': 'Problem mit einem Modul',
  'faults.smart_accessory_fault.description':
    'Ein Ventilmodul antwortet nicht. Prüfe sein Kabel und ob es Strom hat.',
  'faults.voltage_boost_circuit_fail': 'Zu wenig Strom',
  'faults.voltage_boost_circuit_fail.description':
    'Der Timer bekommt nicht genug Spannung zusammen, um sein Ventil zu öffnen. Lege neue Batterien ein; wenn das nicht hilft, wende dich an den Support.',
  'faults.valve_on_high_flow_detected': 'Hoher Durchfluss',
  'faults.valve_on_high_flow_detected.description':
    'Beim Bewässern floss mehr Wasser als üblich. Suche nach einem defekten Rohr oder Regner.',
  'faults.valve_on_low_flow_detected': 'Geringer Durchfluss',
  'faults.valve_on_low_flow_detected.description':
    'Beim Bewässern floss weniger Wasser als üblich. Suche nach einem verstopften Filter oder einem halb geschlossenen Ventil.',
  'faults.valve_on_no_flow_detected': 'Kein Durchfluss',
  'faults.valve_on_no_flow_detected.description':
    'Beim Bewässern floss kein Wasser. Prüfe, ob der Hahn aufgedreht ist.',
  'faults.valve_off_flow_detected': 'Leck',
  'faults.valve_off_flow_detected.description':
    'Es fließt Wasser, obwohl alle Ventile geschlossen sind. Dreh das Wasser ab und suche nach dem Leck.',
  'faults.general_fault': 'Problem mit dem Gerät',
  'faults.general_fault.description':
    'Das Gerät meldet ein Problem. Prüfe seine Kabel und seine Stromversorgung.',
};
