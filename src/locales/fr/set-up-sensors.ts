/*
 * Guides a French-speaking user through setting up water detectors: wake them near the phone,
 * identify them by scanned code or list, name the room of each while it blinks, place it, then
 * choose its alarms. A hub comes first, since the text says detectors cannot warn anyone without
 * one. Sentences refer to a detector as "il" and often omit the noun, so they depend on the title
 * or question shown with them.
 */
import type * as english from '../en/set-up-sensors';
import type { TextsOf } from '../languages';

/**
 * The two "-steps" entries hold two instructions each, separated by \n; keep one instruction per
 * line when editing. Status entries append a state to a name after "·", so "Cuisine" gives
 * "Cuisine · pas encore entendu". The count takes position then total: 2 and 5 read "Capteur 2 sur
 * 5". The temperature labels end in "que" because a value completes them, and ensure-temp-order
 * says "la seconde" and "la première", so it holds only while the low limit comes before the high
 * one: 5 then 30 fits, 30 then 5 does not. Automatic shut-off is described as needing a connected
 * water valve.
 */
export const setUpSensors: TextsOf<'fr', typeof english.setUpSensors> = {
  'onboarding.flood-sensors.title': 'Détecteurs d’eau',
  'onboarding.flood-sensors.get-ready': 'Réveillez-les',
  'onboarding.flood-sensors.get-ready-why': 'Gardez-les tous près de votre téléphone pour l’instant.',
  'onboarding.preinstruction.fs-steps':
    'Branchez le hub, près de votre box.\nTirez la languette de chaque détecteur jusqu’à ce que son voyant clignote.',
  'onboarding.preinstruction.find-good-spot': 'Mettez chaque détecteur à sa place',
  'onboarding.preinstruction.choose-location-to-detect-water':
    'Il doit être là où l’eau s’accumule en premier.',
  'onboarding.preinstruction.place-steps':
    'Posez-le à plat sur le sol, au point le plus bas.\nLe mieux est près du lave-linge ou de la chaudière, ou sous un évier.',

  'onboarding.flood-sensors.find-quick-step-guide': 'Scannez le code sur la boîte',
  'onboarding.flood-sensors.select-manually': 'Choisir dans une liste',
  'onboarding.flood-sensors.qr-code-error': 'Ce code est celui d’autre chose.',
  'onboarding.flood-sensors.select-device-from-list': 'Ce sont les vôtres\u00A0?',
  'onboarding.flood-sensors.all-device-on': 'Tous ceux qui sont cochés sont configurés, l’un après l’autre.',
  'onboarding.flood-sensors.not-heard': '%1$s · pas encore entendu',
  'onboarding.flood-sensors.needs-reset': '%1$s · à réinitialiser',
  'onboarding.flood-sensors.reset-ends-alarms':
    'S’ils préviennent déjà quelqu’un, ils ne le feront plus une fois réinitialisés.',
  'onboarding.flood-sensors.saving-details': 'Enregistrement de vos appareils…',
  'onboarding.flood-sensors.error-saving-details':
    'Impossible de les enregistrer tous. Vérifiez votre connexion Internet, puis réessayez.',

  'onboarding.flood-sensors.now-sensors': 'Au tour de vos capteurs',
  'onboarding.flood-sensors.need-hub': 'Il leur faut un hub',
  'onboarding.flood-sensors.mute': 'Sans hub, ils ne peuvent pas vous prévenir.',
  'onboarding.flood-sensors.set-up-hub': 'Configurer un hub',
  'onboarding.flood-sensors.by-label': 'C’est celui dont l’étiquette indique %1$s.',
  'onboarding.flood-sensors.count': 'Capteur %1$s sur %2$s',
  'flood-sensor.settings.select-location': 'Où se trouve-t-il\u00A0?',
  'onboarding.flood-sensors.locate-blinking-sensor': 'Il clignote maintenant. Une alarme vous dira la pièce.',
  'onboarding.flood-sensors.blink-again': 'Le refaire clignoter',
  'flood-sensor.default-room.basement': 'Sous-sol',
  'flood-sensor.default-room.bathroom': 'Salle de bains',
  'flood-sensor.default-room.bedroom': 'Chambre',
  'flood-sensor.default-room.furnace-room': 'Chaufferie',
  'flood-sensor.default-room.kitchen': 'Cuisine',
  'flood-sensor.default-room.laundry-room': 'Buanderie',
  'flood-sensor.default-room.living-room': 'Salon',
  'flood-sensor.settings.custom-location': 'Ailleurs',
  'flood-sensor.settings.custom-location-name': 'Quelle pièce\u00A0?',

  'flood-sensor.settings.title': 'Alarmes',
  'flood-sensor.settings.question': 'Quand doit-il vous alerter\u00A0?',
  'flood-sensor.settings.always-when-wet': 'S’il est mouillé, il vous prévient toujours.',
  'temp-alert-settings': 'Température',
  'flood-sensor.settings.low-temp': 'Plus froid que',
  'flood-sensor.settings.high-temp': 'Plus chaud que',
  'flood-sensor.settings.set-temp-settings': 'Le gel peut faire éclater un tuyau.',
  'flood-sensor.settings.ensure-temp-order': 'La seconde doit être au-dessus de la première.',
  'flood-sensor.settings.when-wet': 'S’il est mouillé',
  'flood-sensor.settings.auto-shut-off': 'Couper l’eau',
  'flood-sensor.settings.auto-shut-off-description': 'Nécessite une vanne d’eau connectée',
};
