/*
 * Contains the French texts for setting up what is wired to a timer: pumps or master valves, rain
 * sensors and flow meters. Each kind has its own group, with questions about which units exist and
 * which zones belong to them; pumps add delays, and flow meters add a model or custom values.
 * General labels come first, and the closing messages explain that settings can still be changed
 * while the device is not connected.
 */
import type * as english from '../en/attached';
import type { TextsOf } from '../languages';

/**
 * Arguments are matched by position, not by meaning: 'attached.count' with "3" and "8" gives "3
 * sur 8", and swapping them gives "8 sur 3" without an error. The same holds for 'k-value-offset',
 * which expects the K value first and the offset second. A list of zones goes in as one ready-made
 * string, so "1, 3" in 'attached.zones' gives "Zones 1, 3". In the pump question a no-break space
 * also ties the number to its word. The question mark at the end of 'device-has-pumps?' is part of
 * the key, and a lookup without it finds nothing.
 */
export const attached: TextsOf<'fr', typeof english.attached> = {
  'attached.press-to-change': 'Touchez ce que vous voulez changer.',
  'attached.count': '%1$s sur %2$s',
  'attached.zones': 'Zones %1$s',
  'attached.no-zones': 'Pas encore de zones',
  'attached.not-set-up': 'Non configuré',
  'onboarding.pump-connect.jnv.select-pumps': 'Choisir de nouveau',

  'device-details.master-valve-pump-start-setting': 'Pompes',
  'device-details.master-valve-with-zones': 'Chaque pompe et ses zones',
  'onboarding.pump-connect.jnv.device-has-pumps?': 'Une pompe y est-elle raccordée\u00A0?',
  'attached.pump.why': 'Une vanne principale, qui laisse passer l’eau vers toutes les autres, compte aussi.',
  'attached.pump.zones': 'Quelles zones ont besoin de la pompe\u00A0%1$s\u00A0?',
  'attached.without-pump': 'Ces zones n’ont pas de pompe',
  'onboarding.pump-connect.jnv.missing-pumps-description':
    'C’est très bien si leur eau a assez de pression toute seule.',
  'attached.zones-without-pump': 'Zones sans pompe\u00A0: %1$s',
  'device-details.pump-zone-delay-settings': 'Délais des pompes',
  'device-details.pump-zone-delay-start': 'De combien de temps vos pompes ont-elles besoin\u00A0?',
  'attached.pump.start-delay': 'Pour démarrer',
  'attached.pump.start-delay-info': 'La première zone attend ce temps-là.',
  'attached.pump.zone-delay': 'Entre deux zones',
  'attached.pump.zone-delay-info': 'La zone suivante attend ce temps-là.',
  'attached.pump.no-delay': 'Aucun',

  'device-details.rain-sensors.rain-sensor-settings': 'Capteurs de pluie',
  'device-details.rain-sensors.rain-sensors-summary': 'Chaque capteur de pluie et ses zones',
  'attached.rain-sensor.one': 'Capteur de pluie %1$s',
  'attached.rain-sensor.has-any': 'Un capteur de pluie y est-il raccordé\u00A0?',
  'attached.rain-sensor.why': 'Tant qu’il est mouillé, ses zones n’arrosent pas.',
  'attached.rain-sensor.zones': 'Quelles zones attendent le capteur de pluie %1$s\u00A0?',

  'device-details.flow-meter.flow-meter-setup': 'Débitmètres',
  'device-details.flow-meter.flow-meter-summary': 'Quels sont ses débitmètres\u00A0?',
  'device-details.flow-meter.flow-meter-count': 'Débitmètre %1$s',
  'attached.flow-meter.none': 'Aucun débitmètre',
  'device-details.flow-meter.model': 'Modèle',
  'device-details.flow-meter.what-flow-meter-model': 'Quel est le modèle du débitmètre %1$s\u00A0?',
  'attached.flow-meter.where-model': 'Son modèle est sur l’étiquette.',
  'device-details.flow-meter.enter-custom-values': 'Un autre',
  'device-details.flow-meter.input-note': 'L’app a alors besoin de deux valeurs de sa notice.',
  'device-details.flow-meter.k-value': 'Valeur K',
  'device-details.flow-meter.offset-value': 'Décalage',
  'device-details.flow-meter.k-value-offset': 'Valeur K %1$s, décalage %2$s',
  'device-details.flow-meter.select-zones': 'Quelles zones mesure le débitmètre %1$s\u00A0?',
  'device-details.flow-meter.delete-flow-meter': 'Supprimer le débitmètre %1$s\u00A0?',
  'attached.flow-meter.delete-info': 'Ses zones ne seront plus mesurées.',

  'settings-disconnected-modal.title': 'Il n’est pas connecté pour l’instant',
  'settings-disconnected-modal.message':
    'Vous pouvez quand même changer ceci. Votre contrôleur le saura dès qu’il sera reconnecté.',
  'settings-cloud-disconnected-modal.message':
    'Vous pouvez quand même changer ceci. Votre programmateur le saura dès qu’il sera de nouveau en ligne.',
};
