/*
 * Explains in Polish the faults a timer reports, as short notices for the home screen and as a
 * title with a description for each kind. The descriptions say what was noticed and what to check
 * first. Keys for the kinds come in pairs, the bare name for the title and the same name with
 * ".description" for the explanation, so a new kind needs both.
 */
import type * as english from '../en/faults';
import type { TextsOf } from '../languages';

/**
 * The count in several-faults also selects the noun's form: 2 gives "2 problemy" and 5 gives "5
 * problemów". Three flow faults concern water during watering, either more than usual, less than
 * usual or none, while valve_off_flow_detected means water runs with all valves closed and is
 * called a leak. The dismiss text tells the user that a message goes away once the timer finds all
 * is well, after a repair and a minute of watering.
 */
export const faults: TextsOf<'pl', typeof english.faults> = {
  'home.zone-fault': '%1$s: problem z przewodami',
  'home.zone-faults': 'Strefy %1$s: problem z przewodami',
  'home.several-faults': 'Sterownik zgłasza %1$s %1$[problem|problemy|problemów]',
  'home.see-faults': 'Dotknij, by zobaczyć, co sprawdzić',
  'stations-colon-format': 'Strefy: %1$s',
  'faults.how-to-clear': 'Jak to usunąć',
  'faults.see-details': 'Zobacz szczegóły',
  'faults.dismiss.title': 'Jak usunąć alert',
  'faults.dismiss.body':
    'Napraw to, co nie działa, a potem podlewaj strefę przez minutę. Komunikat zniknie, gdy sterownik stwierdzi, że wszystko jest w porządku.',

  'faults.station_fault': 'Problem z przewodami',
  'faults.station_fault.description':
    'Sterownik nie może otworzyć zaworu. Sprawdź przewody przy zaworze i w sterowniku.',
  'faults.pump_fault': 'Problem z pompą',
  'faults.pump_fault.description':
    'Sterownik wykrył problem z pompą lub zaworem głównym. Sprawdź przewody, a potem na próbę podlej strefę.',
  'faults.battery_fault': 'Rozładowane baterie',
  'faults.battery_fault.description': 'Bateria nie ma już siły otwierać zaworów. Włóż nowe baterie.',
  'faults.smart_accessory_fault': 'Problem z modułem',
  'faults.smart_accessory_fault.description': 'Moduł zaworów nie odpowiada. Sprawdź jego kabel i zasilanie.',
  'faults.voltage_boost_circuit_fail': 'Problem z zasilaniem',
  'faults.voltage_boost_circuit_fail.description':
    'Sterownik nie ma dość mocy, by otworzyć zawór. Włóż nowe baterie; jeśli to nie pomoże, skontaktuj się z pomocą techniczną.',
  'faults.valve_on_high_flow_detected': 'Duży przepływ',
  'faults.valve_on_high_flow_detected.description':
    'Podczas podlewania popłynęło więcej wody niż zwykle. Poszukaj pękniętej rury lub zraszacza.',
  'faults.valve_on_low_flow_detected': 'Mały przepływ',
  'faults.valve_on_low_flow_detected.description':
    'Podczas podlewania popłynęło mniej wody niż zwykle. Poszukaj zatkanego filtra lub przymkniętego zaworu.',
  'faults.valve_on_no_flow_detected': 'Brak przepływu',
  'faults.valve_on_no_flow_detected.description':
    'Podczas podlewania woda nie popłynęła. Sprawdź, czy jest odkręcona.',
  'faults.valve_off_flow_detected': 'Wyciek',
  'faults.valve_off_flow_detected.description':
    'Woda płynie, choć wszystkie zawory są zamknięte. Zakręć wodę i poszukaj wycieku.',
  'faults.general_fault': 'Problem z urządzeniem',
  'faults.general_fault.description': 'Urządzenie zgłosiło problem. Sprawdź jego przewody i zasilanie.',
};
