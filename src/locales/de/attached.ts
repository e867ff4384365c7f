/*
 * Holds the German wording for what is wired to a device: pumps and master valves, rain sensors
 * and flow meters, with the zones that belong to each. Several texts form a dialogue, where a
 * question is followed by fragments that answer it, so they have to be read and changed together.
 * Numbered placeholders take the arguments of `t` by position, which lets a sentence put them
 * wherever German needs them.
 */
import type * as english from '../en/attached';
import type { TextsOf } from '../languages';

/**
 * `Zum Anlaufen` and `Zwischen zwei Zonen` answer the question of how much time the pumps need,
 * and `Ein anderer` answers which flow meter it is, so its masculine ending depends on
 * `Durchflussmesser`. With the arguments 2 and 5, `attached.count` reads "2 von 5". Soft hyphens
 * let the long nouns break in narrow places; a word with one is a different string from the same
 * word without, which matters when texts are compared. The two disconnected messages differ in the
 * noun, `Steuergerät` or `Timer`, and their pronouns `es` and `er` must follow it.
 */
export const attached: TextsOf<'de', typeof english.attached> = {
  'attached.press-to-change': 'Tippe auf das, was du ändern möchtest.',
  'attached.count': '%1$s von %2$s',
  'attached.zones': 'Zonen %1$s',
  'attached.no-zones': 'Noch keine Zonen',
  'attached.not-set-up': 'Nicht eingerichtet',
  'onboarding.pump-connect.jnv.select-pumps': 'Neu wählen',

  'device-details.master-valve-pump-start-setting': 'Pumpen',
  'device-details.master-valve-with-zones': 'Jede Pumpe und ihre Zonen',
  'onboarding.pump-connect.jnv.device-has-pumps?': 'Ist eine Pumpe angeschlossen?',
  'attached.pump.why':
    'Auch ein Hauptventil zählt als Pumpe: Es lässt das Wasser zu allen anderen Ventilen durch.',
  'attached.pump.zones': 'Welche Zonen brauchen Pumpe\u00A0%1$s?',
  'attached.without-pump': 'Diese Zonen haben keine Pumpe',
  'onboarding.pump-connect.jnv.missing-pumps-description':
    'Das ist in Ordnung, wenn ihr Wasser von selbst genug Druck hat.',
  'attached.zones-without-pump': 'Zonen ohne Pumpe: %1$s',
  'device-details.pump-zone-delay-settings': 'Pumpenzeiten',
  'device-details.pump-zone-delay-start': 'Wie viel Zeit brauchen deine Pumpen?',
  'attached.pump.start-delay': 'Zum Anlaufen',
  'attached.pump.start-delay-info': 'So lange wartet die erste Zone.',
  'attached.pump.zone-delay': 'Zwischen zwei Zonen',
  'attached.pump.zone-delay-info': 'So lange wartet die nächste Zone.',
  'attached.pump.no-delay': 'Keine',

  'device-details.rain-sensors.rain-sensor-settings': 'Regensensoren',
  'device-details.rain-sensors.rain-sensors-summary': 'Jeder Regen\u00ADsensor und seine Zonen',
  'attached.rain-sensor.one': 'Regensensor %1$s',
  'attached.rain-sensor.has-any': 'Ist ein Regensensor angeschlossen?',
  'attached.rain-sensor.why': 'Solange er nass ist, bekommen seine Zonen kein Wasser.',
  'attached.rain-sensor.zones': 'Welche Zonen warten auf Regen\u00ADsensor %1$s?',

  'device-details.flow-meter.flow-meter-setup': 'Durchflussmesser',
  'device-details.flow-meter.flow-meter-summary': 'Welche Durchfluss\u00ADmesser hat es?',
  'device-details.flow-meter.flow-meter-count': 'Durchflussmesser %1$s',
  'attached.flow-meter.none': 'Keine Durchfluss\u00ADmesser',
  'device-details.flow-meter.model': 'Modell',
  'device-details.flow-meter.what-flow-meter-model': 'Welcher ist Durchfluss\u00ADmesser %1$s?',
  'attached.flow-meter.where-model': 'Sein Modell steht auf dem Etikett.',
  'device-details.flow-meter.enter-custom-values': 'Ein anderer',
  'device-details.flow-meter.input-note': 'Dann braucht die App zwei Werte aus seiner Anleitung.',
  'device-details.flow-meter.k-value': 'K-Wert',
  'device-details.flow-meter.offset-value': 'Offset',
  'device-details.flow-meter.k-value-offset': 'K-Wert %1$s, Offset %2$s',
  'device-details.flow-meter.select-zones': 'Welche Zonen misst Durchfluss\u00ADmesser %1$s?',
  'device-details.flow-meter.delete-flow-meter': 'Durchflussmesser %1$s löschen?',
  'attached.flow-meter.delete-info': 'Seine Zonen werden nicht mehr gemessen.',

  'settings-disconnected-modal.title': 'Es ist gerade nicht verbunden',
  'settings-disconnected-modal.message':
    'Du kannst das trotzdem ändern. Dein Steuergerät erfährt davon, sobald es wieder verbunden ist.',
  'settings-cloud-disconnected-modal.message':
    'Du kannst das trotzdem ändern. Dein Timer erfährt davon, sobald er wieder online ist.',
};
