/*
 * Turns faults reported by a watering timer into French headlines and advice. A fault has a short
 * title under `faults.` plus its code, and a longer text under the same key with `.description`,
 * which says what was noticed and what to check. The `home.` entries sum faults up in one line, by
 * zone or by number. Code and suffix must stay in step, since a title without its description
 * leaves the reader with nothing to do.
 */
import type * as english from '../en/faults';
import type { TextsOf } from '../languages';

/**
 * `home.zone-fault` takes one zone as the subject, while `home.zone-faults` takes the list after
 * "les zones", as in "2, 5". `home.several-faults` has only a plural, so it fits counts from 2: 3
 * gives "signale 3 problèmes". In the flow codes, `valve_on` compares the flow during watering
 * with the usual amount, and `valve_off` means water running with the valves closed, which is why
 * that one is worded as a leak.
 */
export const faults: TextsOf<'fr', typeof english.faults> = {
  'home.zone-fault': '%1$s a un problème de câblage',
  'home.zone-faults': 'Problème de câblage dans les zones %1$s',
  'home.several-faults': 'Votre programmateur signale %1$s problèmes',
  'home.see-faults': 'Touchez pour voir quoi vérifier',
  'stations-colon-format': 'Zones\u00A0: %1$s',
  'faults.how-to-clear': 'Comment le corriger',
  'faults.see-details': 'Voir les détails',
  'faults.dismiss.title': 'Comment effacer une alerte',
  'faults.dismiss.body':
    'Réparez ce qui ne va pas, puis arrosez la zone une minute. Le message disparaît dès que le programmateur constate que tout va bien.',

  'faults.station_fault': 'Problème de câblage',
  'faults.station_fault.description':
    'Le programmateur n’arrive pas à ouvrir la vanne. Vérifiez les fils à la vanne et au programmateur.',
  'faults.pump_fault': 'Problème de pompe',
  'faults.pump_fault.description':
    'Le programmateur a détecté un problème avec la pompe ou la vanne principale. Vérifiez son câblage, puis arrosez une zone pour la tester.',
  'faults.battery_fault': 'Piles trop faibles',
  'faults.battery_fault.description':
    'Les piles ne peuvent plus actionner les vannes. Mettez des piles neuves.',
  'faults.smart_accessory_fault': 'Problème de module',
  'faults.smart_accessory_fault.description':
    'Un module de vannes ne répond pas. Vérifiez son câble et son alimentation.',
  'faults.voltage_boost_circuit_fail': 'Problème d’alimentation',
  'faults.voltage_boost_circuit_fail.description':
    'Le programmateur n’a pas assez de courant pour ouvrir sa vanne. Mettez des piles neuves\u00A0; si rien n’y fait, contactez l’assistance.',
  'faults.valve_on_high_flow_detected': 'Débit élevé',
  'faults.valve_on_high_flow_detected.description':
    'Il a coulé plus d’eau que d’habitude pendant l’arrosage. Cherchez un tuyau ou un arroseur cassé.',
  'faults.valve_on_low_flow_detected': 'Débit faible',
  'faults.valve_on_low_flow_detected.description':
    'Il a coulé moins d’eau que d’habitude pendant l’arrosage. Cherchez un filtre bouché ou une vanne à moitié fermée.',
  'faults.valve_on_no_flow_detected': 'Aucun débit',
  'faults.valve_on_no_flow_detected.description':
    'L’eau n’a pas coulé pendant l’arrosage. Vérifiez qu’elle est ouverte.',
  'faults.valve_off_flow_detected': 'Fuite',
  'faults.valve_off_flow_detected.description':
    'De l’eau coule alors que toutes les vannes sont fermées. Fermez l’eau et cherchez une fuite.',
  'faults.general_fault': 'Problème avec l’appareil',
  'faults.general_fault.description':
    'L’appareil a signalé un problème. Vérifiez son câblage et son alimentation.',
};
