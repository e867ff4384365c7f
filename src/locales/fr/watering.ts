/*
 * Gives the French wording for starting, following and stopping watering by hand or by program,
 * with the messages for when a device doesn't answer, is updating or may only be viewed. The texts
 * are static strings looked up by key; names, times and volumes come in through numbered
 * placeholders. The table is typed against the English one through a type-only import, so the two
 * modules stay independent at run time.
 */
import type * as english from '../en/watering';
import type { TextsOf } from '../languages';

/**
 * Take 'home.next-zone': gapsIn reduces it to '%1$s,%2$s' and compares that with the English text,
 * so dropping the time would be reported as 'needs these placeholders: %1$s %2$s' where English
 * has both. Names are inserted without an article, as in '%1$s arrose', so a sentence has to read
 * well whatever the name's gender. 'home.minutes-left' has no placeholder: 'min restantes' is only
 * the words beside a number, and 'sur %1$s' is likewise a fragment rather than a sentence. Several
 * keys share one wording, such as 'pump-numbered' and 'device-details.master-pump-assigned'; each
 * still needs its own entry, because lookup goes by key.
 */
export const watering: TextsOf<'fr', typeof english.watering> = {
  'manual-watering': 'Arrosage manuel',
  'home.choose-what-to-water': 'Arroser',
  'scheduled-watering': 'Arrosage programmé',

  'manual-watering-status-modal.starting-manual-watering': 'Ouverture de l’eau…',
  'manual-watering-status-modal.stopping-manual-watering': 'Fermeture de l’eau…',
  'stopping-scheduled-watering': 'Fermeture de l’eau…',
  'manual-watering-status-modal.skipping-station': 'Passage à la zone suivante…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '%1$s ne répond pas. Vérifiez que l’appareil est alimenté et connecté, puis réessayez.',
  'manual-watering-status-modal.error-updating':
    'Mise à jour de %1$s en cours\u00A0: ce n’est pas possible maintenant. Laissez l’appareil allumé et réessayez dans quelques minutes.',
  'may-only-look':
    'Vous pouvez voir %1$s, mais pas le commander. Si vous le souhaitez, demandez à son propriétaire.',
  'manual-watering-status-modal.may-still-water':
    'L’eau coule peut-être encore. Vous pouvez aussi la couper sur le programmateur.',
  'your-timer': 'Votre programmateur',
  'stop-watering': 'Arrêter l’arrosage',
  'water-drop': '%1$s arrose. Afficher.',
  'stop-named': 'Arrêter %1$s',

  add: 'Autres zones',
  all: 'Toutes',
  clear: 'Vider',
  'all-stations': 'Toutes les zones',
  'home.water-all-zones': 'Arroser toutes les zones',
  'home.water-zones': 'Arroser %1$s',
  'home.water-manually.each-zone': 'Pour chaque zone',
  'home.water-manually.estimated-volume': 'Environ %1$s',
  'home.leave-out': 'Laisser de côté %1$s',
  'programs.save-program': 'Créer un programme',
  'programs.run-now': 'Lancer un programme',
  'programs.manual-program-message': 'Il démarre tout de suite, quels que soient ses horaires.',

  'home.skip-zone': 'Zone suivante',
  'home.minutes-left': 'min restantes',
  'home.next-zone': 'Ensuite\u00A0: %1$s, %2$s',
  'home.pump-delay-message': 'Les zones attendent un instant leur pompe.',
  'home.rain-sensor-delay-message': 'Un capteur de pluie retient certaines zones.',

  'home.zone-photo': 'Photo de %1$s',
  'home.zone-progress': 'Avancement de cette zone',
  'home.water-used': '%1$s utilisés',
  'home.measuring-flow': 'Mesure du débit…',
  'home.of-time': 'sur %1$s',
  'home.active-rain-sensor.numbered': 'Le capteur de pluie %1$s signale de la pluie',
  'home.active-rain-sensor.message': 'Il retient cette zone pour le moment.',
  'home.active-rain-sensor.suspended': 'En pause\u00A0: pluie',
  start: 'Début',
  end: 'Fin à',
  'pump-numbered': 'Pompe %1$s',
  'device-details.master-pump-assigned': 'Pompe %1$s',
  'sprinkler-type-format': 'Arroseur\u00A0: %1$s',
  'plant-type-format': 'Plantes\u00A0: %1$s',
  'total-runtime': '%1$s en tout',

  'home.watering-next': 'Ensuite',
  'home.finished-watering': 'Terminé',
  'home.finished-watering.title': 'C’est fini',
  'home.finished-watering.message': '%1$s a fini d’arroser.',
};
