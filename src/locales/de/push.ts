/*
 * Holds the German titles and texts of push notifications, from alarms about water and temperature
 * through faults and unusual flow to pauses and the start and end of watering. Each message is a
 * pair of keys, .title and .body, that share a stem and belong together, while push.channel stands
 * alone as a name for the whole stream. A title is fixed text, and the details come in the body.
 */
import type * as english from '../en/push';
import type { TextsOf } from '../languages';

/**
 * Every body needs a value for %1$s, and three also need %2$s: the zones to check in zone-fault,
 * and the number of hours in the rain and freeze pauses, so 24 gives "die nächsten 24 Stunden
 * nicht". Many bodies put a colon after the name, which lets any name stand there without an
 * article or case ending. Keep that when rewording.
 */
export const push: TextsOf<'de', typeof english.push> = {
  'push.channel': 'Neues aus deinem Garten',

  'push.flood-alarm.title': 'Wasser auf dem Boden',
  'push.flood-alarm.body': '%1$s hat Wasser entdeckt. Bitte sieh gleich nach.',
  'push.high-temp-alarm.title': 'Zu warm',
  'push.high-temp-alarm.body': '%1$s: Dort ist es wärmer, als es sein sollte.',
  'push.low-temp-alarm.title': 'Zu kalt',
  'push.low-temp-alarm.body': '%1$s: Dort ist es kälter, als es sein sollte. Rohre könnten einfrieren.',
  'push.alarm-over.title': 'Alles wieder in Ordnung',
  'push.alarm-over.body': 'Der Alarm ist vorbei: %1$s.',

  'push.zone-fault.title': 'Problem mit einer Zone',
  'push.zone-fault.body': '%1$s hat ein Kabelproblem. Zu prüfende Zonen: %2$s.',
  'push.pump-fault.title': 'Problem mit der Pumpe',
  'push.pump-fault.body': '%1$s meldet ein Problem mit der Pumpe oder dem Hauptventil.',
  'push.battery-fault.title': 'Batterie leer',
  'push.battery-fault.body': '%1$s kann die Ventile nicht mehr schalten. Bitte neue Batterien einlegen.',
  'push.accessory-fault.title': 'Problem mit einem Modul',
  'push.accessory-fault.body': '%1$s bekommt von einem Ventilmodul keine Antwort.',
  'push.high-flow.title': 'Hoher Durchfluss',
  'push.high-flow.body':
    '%1$s: Es floss mehr Wasser als üblich. Bitte nach einem defekten Rohr oder Regner suchen.',
  'push.low-flow.title': 'Geringer Durchfluss',
  'push.low-flow.body': '%1$s: Es floss weniger Wasser als üblich. Vielleicht ist ein Filter verstopft.',
  'push.no-flow.title': 'Kein Durchfluss',
  'push.no-flow.body': '%1$s: Es floss kein Wasser. Ist der Hahn aufgedreht?',
  'push.leak.title': 'Leck',
  'push.leak.body': '%1$s: Es fließt Wasser, obwohl alle Ventile geschlossen sind.',
  'push.device-fault.title': 'Problem mit dem Gerät',
  'push.device-fault.body': '%1$s meldet ein Problem. Bitte Kabel und Stromversorgung prüfen.',

  'push.rain-delay.title': 'Regenpause',
  'push.rain-delay.body': '%1$s bewässert die nächsten %2$s Stunden nicht.',
  'push.freeze-delay.title': 'Frostpause',
  'push.freeze-delay.body': 'Frost kommt: %1$s bewässert die nächsten %2$s Stunden nicht.',
  'push.watering-in-progress.title': 'Bewässerung läuft',
  'push.watering-in-progress.body': '%1$s hat mit der Bewässerung begonnen.',
  'push.watering-complete.title': 'Bewässerung beendet',
  'push.watering-complete.body': '%1$s ist mit der Bewässerung fertig.',
  'push.mode-auto.title': 'Bewässerung ist an',
  'push.mode-auto.body': '%1$s bewässert wieder wie geplant.',
  'push.mode-off.title': 'Bewässerung ist aus',
  'push.mode-off.body': '%1$s bewässert erst wieder, wenn sie eingeschaltet wird.',
};
