/*
 * German wording for links that lead to help on a particular setting.
 */
import type * as english from '../en/help-links';
import type { TextsOf } from '../languages';

/**
 * Each entry is phrased as the question a user would ask, except 'help-on.which-device', which is
 * a statement of doubt and reads as an answer to a question about the device. The texts take no
 * values, so a link can show them unchanged.
 */
export const helpLinks: TextsOf<'de', typeof english.helpLinks> = {
  'help-on.programming': 'Wie funktionieren Programme?',
  'help-on.sprinkler-type': 'Welche Regner habe ich?',
  'help-on.soil-type': 'Welchen Boden habe ich?',
  'help-on.plant-type': 'Welche Pflanzen soll ich wählen?',
  'help-on.slope-type': 'Wie steil ist mein Garten?',
  'help-on.sunlight': 'Wie viel Sonne gibt es?',
  'help-on.rainfall': 'Wie viel vom Regen zählt?',
  'help-on.drought-settings': 'Was ändert eine Dürrestufe?',
  'help-on.advanced-details': 'Was bedeuten diese Werte?',
  'help-on.schedule-adjustments': 'Was kann ich anpassen?',
  'help-on.adjust-run-time': 'Wie wird die Laufzeit gewählt?',
  'help-on.adjust-interval-days': 'Wie werden die Tage gewählt?',
  'help-on.device-group': 'Was ist eine Gerätegruppe?',
  'help-on.device-sharing': 'Wie funktioniert das Teilen?',
  'help-on.which-device': 'Ich bin nicht sicher',
};
