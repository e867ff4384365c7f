/*
 * Offers the German texts for starting, following, skipping and stopping watering by hand or from
 * a program. They run from picking zones, through the progress display with pump and rain-sensor
 * waits, to the closing message, with the failure notices for a device that does not answer or is
 * updating. As a typed constant it decides nothing about when a text appears.
 */
import type * as english from '../en/watering';
import type { TextsOf } from '../languages';

/**
 * The two texts for turning the water off, manual and scheduled, are identical, so reword them
 * together. After a doubtful stop, the text says water may still be running and points to the
 * timer itself; it must not sound like a confirmed stop. "von %1$s" and "insgesamt %1$s" start in
 * lower case because they read as fragments beside another value, not as sentences. The next-zone
 * text takes two arguments in order: "Rasen" and "10 Min." give "Danach: Rasen, 10 Min."
 */
export const watering: TextsOf<'de', typeof english.watering> = {
  'manual-watering': 'Von Hand bewässern',
  'home.choose-what-to-water': 'Bewässern',
  'scheduled-watering': 'Geplante Bewässerung',

  'manual-watering-status-modal.starting-manual-watering': 'Das Wasser wird aufgedreht\u00A0…',
  'manual-watering-status-modal.stopping-manual-watering': 'Das Wasser wird abgedreht\u00A0…',
  'stopping-scheduled-watering': 'Das Wasser wird abgedreht\u00A0…',
  'manual-watering-status-modal.skipping-station': 'Weiter zur nächsten Zone\u00A0…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '%1$s antwortet nicht. Prüfe Stromversorgung und Verbindung und versuche es dann noch einmal.',
  'manual-watering-status-modal.error-updating':
    '%1$s bekommt gerade neue Software und kann das jetzt nicht. Lass das Gerät eingeschaltet und versuche es in ein paar Minuten noch einmal.',
  'may-only-look':
    'Du kannst %1$s sehen, aber nicht steuern. Wenn du das möchtest, frag die Person, der das Gerät gehört.',
  'manual-watering-status-modal.may-still-water':
    'Vielleicht läuft das Wasser noch. Du kannst es auch direkt am Timer abdrehen.',
  'your-timer': 'Dein Timer',
  'stop-watering': 'Wasser stoppen',
  'water-drop': '%1$s gießt gerade. Anzeigen.',
  'stop-named': '%1$s stoppen',

  add: 'Mehr Zonen',
  all: 'Alle',
  clear: 'Leeren',
  'all-stations': 'Alle Zonen',
  'home.water-all-zones': 'Alle Zonen bewässern',
  'home.water-zones': '%1$s bewässern',
  'home.water-manually.each-zone': 'Für jede Zone',
  'home.water-manually.estimated-volume': 'Etwa %1$s',
  'home.leave-out': '%1$s auslassen',
  'programs.save-program': 'Als Programm speichern',
  'programs.run-now': 'Ein Programm starten',
  'programs.manual-program-message': 'Es startet sofort, unabhängig von seinem Zeitplan.',

  'home.skip-zone': 'Nächste Zone',
  'home.minutes-left': 'Minuten übrig',
  'home.next-zone': 'Danach: %1$s, %2$s',
  'home.pump-delay-message': 'Die Zonen warten einen Moment auf ihre Pumpe.',
  'home.rain-sensor-delay-message': 'Ein Regensensor hält einige Zonen zurück.',

  'home.zone-photo': 'Foto von %1$s',
  'home.zone-progress': 'Fortschritt dieser Zone',
  'home.water-used': '%1$s verbraucht',
  'home.measuring-flow': 'Der Durchfluss wird gemessen\u00A0…',
  'home.of-time': 'von %1$s',
  'home.active-rain-sensor.numbered': 'Regensensor %1$s meldet Regen',
  'home.active-rain-sensor.message': 'Er hält diese Zone vorerst zurück.',
  'home.active-rain-sensor.suspended': 'Pause wegen Regen',
  start: 'Start',
  end: 'Fertig um',
  'pump-numbered': 'Pumpe %1$s',
  'device-details.master-pump-assigned': 'Pumpe %1$s',
  'sprinkler-type-format': 'Regner: %1$s',
  'plant-type-format': 'Pflanzen: %1$s',
  'total-runtime': 'insgesamt %1$s',

  'home.watering-next': 'Als Nächstes',
  'home.finished-watering': 'Fertig',
  'home.finished-watering.title': 'Alles erledigt',
  'home.finished-watering.message': '%1$s ist mit der Bewässerung fertig.',
};
