/*
 * Holds the Italian texts for starting, following and stopping watering, from choosing zones
 * through progress, rain and pump delays to the finished message. Values such as device names,
 * zone names and durations enter through numbered placeholders, so a translation may move them
 * within the sentence. Typing the table against the English one ties the two together at compile
 * time.
 */
import type * as english from '../en/watering';
import type { TextsOf } from '../languages';

/**
 * "Il programmatore" under 'your-timer' carries a capital and an article, so it fits where a name
 * opens the sentence, as in "Il programmatore non risponde", but not in the middle of one.
 * Feminine forms such as "Tutte" and "Finite" agree with "zone" and would be wrong beside a
 * masculine noun. 'home.next-zone' takes two values in order: "Prato" and "10 min" give "Poi:
 * Prato, 10 min". The may-still-water text warns that water can go on flowing, so it must not be
 * reworded as a confirmed stop.
 */
export const watering: TextsOf<'it', typeof english.watering> = {
  'manual-watering': 'Irrigazione manuale',
  'home.choose-what-to-water': 'Scegli cosa irrigare',
  'scheduled-watering': 'Irrigazione programmata',

  'manual-watering-status-modal.starting-manual-watering': 'Apertura dell’acqua…',
  'manual-watering-status-modal.stopping-manual-watering': 'Chiusura dell’acqua…',
  'stopping-scheduled-watering': 'Chiusura dell’acqua…',
  'manual-watering-status-modal.skipping-station': 'Passaggio alla zona successiva…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '%1$s non risponde. Controlla che sia alimentato e connesso, poi riprova.',
  'manual-watering-status-modal.error-updating':
    '%1$s sta ricevendo il nuovo software e ora non può farlo. Lascialo acceso e riprova tra qualche minuto.',
  'may-only-look': 'Puoi vedere %1$s, ma non comandarlo. Se vuoi farlo, chiedi a chi ne è proprietario.',
  'manual-watering-status-modal.may-still-water':
    'L’acqua potrebbe scorrere ancora. Puoi chiuderla anche dal programmatore.',
  'your-timer': 'Il programmatore',
  'stop-watering': 'Ferma l’irrigazione',
  'water-drop': '%1$s sta irrigando. Mostra.',
  'stop-named': 'Ferma %1$s',

  add: 'Altre zone',
  all: 'Tutte',
  clear: 'Azzera',
  'all-stations': 'Tutte le zone',
  'home.water-all-zones': 'Irriga tutte le zone',
  'home.water-zones': 'Irriga %1$s',
  'home.water-manually.each-zone': 'Per ogni zona',
  'home.water-manually.estimated-volume': 'Circa %1$s',
  'home.leave-out': 'Escludi %1$s',
  'programs.save-program': 'Salva come programma',
  'programs.run-now': 'Avvia un programma',
  'programs.manual-program-message': 'Parte subito, qualunque sia il suo calendario.',

  'home.skip-zone': 'Salta la zona',
  'home.minutes-left': 'minuti rimasti',
  'home.next-zone': 'Poi: %1$s, %2$s',
  'home.pump-delay-message': 'Le zone aspettano un momento la loro pompa.',
  'home.rain-sensor-delay-message': 'Un sensore pioggia trattiene alcune zone.',

  'home.zone-photo': 'Foto di %1$s',
  'home.zone-progress': 'Avanzamento di questa zona',
  'home.water-used': 'Consumo: %1$s',
  'home.measuring-flow': 'Misura della portata…',
  'home.of-time': 'di %1$s',
  'home.active-rain-sensor.numbered': 'Il sensore pioggia %1$s segnala pioggia',
  'home.active-rain-sensor.message': 'Per ora trattiene questa zona.',
  'home.active-rain-sensor.suspended': 'In pausa per pioggia',
  start: 'Inizio',
  end: 'Fine',
  'pump-numbered': 'Pompa %1$s',
  'device-details.master-pump-assigned': 'Pompa %1$s',
  'sprinkler-type-format': 'Irrigatore: %1$s',
  'plant-type-format': 'Piante: %1$s',
  'total-runtime': 'In tutto %1$s',

  'home.watering-next': 'A seguire',
  'home.finished-watering': 'Finite',
  'home.finished-watering.title': 'Tutto fatto',
  'home.finished-watering.message': '%1$s ha finito di irrigare.',
};
