/*
 * Words the French notifications about alarms, device faults, water flow, pauses and watering
 * state. Entries come as a title and a body: titles are fixed text, while the body names the
 * device or place through %1$s. A notification is read away from the app's screens, so the body
 * has to say what happened and, for most faults, what to check.
 */
import type * as english from '../en/push';
import type { TextsOf } from '../languages';

/**
 * Only zone-fault, rain-delay and freeze-delay take a second argument: the zones in the first, a
 * number of hours in the others. "Jardin" and 24 give "Jardin n’arrosera pas pendant les 24
 * prochaines heures." Names are inserted without an article, and verbs such as "a détecté" use
 * "avoir", so the sentence works whatever the name's gender. The "%1$s :" form serves the same end
 * by setting the name apart from the sentence. The alarm-over text names no cause, so it suits
 * water and temperature alarms alike.
 */
export const push: TextsOf<'fr', typeof english.push> = {
  'push.channel': 'Nouvelles de votre jardin',

  'push.flood-alarm.title': 'De l’eau au sol',
  'push.flood-alarm.body': '%1$s a détecté de l’eau. Allez voir tout de suite.',
  'push.high-temp-alarm.title': 'Trop chaud',
  'push.high-temp-alarm.body': '%1$s\u00A0: il y fait plus chaud que prévu.',
  'push.low-temp-alarm.title': 'Trop froid',
  'push.low-temp-alarm.body': '%1$s\u00A0: il y fait plus froid que prévu. Les tuyaux pourraient geler.',
  'push.alarm-over.title': 'Tout est rentré dans l’ordre',
  'push.alarm-over.body': 'L’alarme est terminée\u00A0: %1$s.',

  'push.zone-fault.title': 'Problème dans une zone',
  'push.zone-fault.body': '%1$s a un problème de câblage. Zones à vérifier\u00A0: %2$s.',
  'push.pump-fault.title': 'Problème de pompe',
  'push.pump-fault.body': '%1$s a détecté un problème de pompe ou de vanne principale.',
  'push.battery-fault.title': 'Piles trop faibles',
  'push.battery-fault.body': '%1$s ne peut plus actionner ses vannes. Mettez des piles neuves.',
  'push.accessory-fault.title': 'Problème de module',
  'push.accessory-fault.body': '%1$s ne reçoit pas de réponse d’un module de vannes.',
  'push.high-flow.title': 'Débit élevé',
  'push.high-flow.body':
    '%1$s\u00A0: plus d’eau que d’habitude a coulé. Cherchez un tuyau ou un arroseur cassé.',
  'push.low-flow.title': 'Débit faible',
  'push.low-flow.body': '%1$s\u00A0: moins d’eau que d’habitude a coulé. Cherchez un filtre bouché.',
  'push.no-flow.title': 'Aucun débit',
  'push.no-flow.body': '%1$s\u00A0: l’eau n’a pas coulé. Vérifiez que le robinet est ouvert.',
  'push.leak.title': 'Fuite',
  'push.leak.body': '%1$s\u00A0: de l’eau coule alors que toutes les vannes sont fermées.',
  'push.device-fault.title': 'Problème avec l’appareil',
  'push.device-fault.body': '%1$s a signalé un problème. Vérifiez les câbles et l’alimentation.',

  'push.rain-delay.title': 'Pause pluie',
  'push.rain-delay.body': '%1$s n’arrosera pas pendant les %2$s prochaines heures.',
  'push.freeze-delay.title': 'Pause gel',
  'push.freeze-delay.body': 'Gel annoncé\u00A0: %1$s n’arrosera pas pendant les %2$s prochaines heures.',
  'push.watering-in-progress.title': 'Arrosage en cours',
  'push.watering-in-progress.body': '%1$s a commencé à arroser.',
  'push.watering-complete.title': 'Arrosage terminé',
  'push.watering-complete.body': '%1$s a fini d’arroser.',
  'push.mode-auto.title': 'L’arrosage est activé',
  'push.mode-auto.body': '%1$s arrose de nouveau comme prévu.',
  'push.mode-off.title': 'L’arrosage est désactivé',
  'push.mode-off.body': '%1$s n’arrosera pas avant que vous le réactiviez.',
};
