/*
 * Collects the French texts about zones: their details and faults, measuring their flow,
 * correcting the estimated soil moisture, choosing a photo, and adding or deleting them. They form
 * one constant table with no logic of its own, declared against the type of the English table.
 * Blank lines group the entries by task for the reader, while lookup depends on the key alone, so
 * entries can move without effect. Placeholders carry what varies, such as a zone's name or a
 * measured rate.
 */
import type * as english from '../en/zones';
import type { TextsOf } from '../languages';

/**
 * In 'budget-label-format' the '%%' is printf notation for a single percent sign, so a value of 80
 * reads 'à 80 %', with a no-break space holding number and sign together. 'fois' has the same form
 * in singular and plural, which lets '%2$s fois par jour' serve 1 as well as 3 without counted
 * forms. 'Dernier' and 'Prochain' are masculine to agree with 'Arrosage', and 'Arrosée deux fois'
 * is feminine for the zone, so changing the noun means changing these too. The three zone test
 * messages all promise half a minute and must keep naming the same time. Both zone deletion
 * warnings say that the removal happens on saving, which tells users that it isn't immediate.
 */
export const zones: TextsOf<'fr', typeof english.zones> = {
  'zone.no-zones': 'Ajouter des zones',
  'zone.soil-moisture': 'Humidité du sol',
  'zone.serial-number': 'Module %1$s',
  'zone.zone-fault': 'Problème de câblage',
  'zone.potentially-over-watering': 'Arrosée deux fois',
  'smart-watering-enabled': 'L’arrosage intelligent est activé',

  'zone.gone': 'Cette zone n’existe plus',
  'zone.detail': 'Zone',
  'zone.change-photo': 'Changer la photo',
  'zone.edit-name': 'Changer le nom',
  'zone.zone-fault.message':
    '%1$s a un problème de câblage. Vérifiez les fils à sa vanne et au programmateur, puis testez la zone.',
  'zone.scheduled-run-times': 'Durées',
  'zone.detail.runtime-format': '%1$s, %2$s fois par jour',
  'budget-label-format': 'à %1$s\u00A0%%',
  'zone.potentially-over-watering-message':
    'L’arrosage intelligent donne à cette zone ce qu’il lui faut. Ces programmes l’arrosent en plus.',
  'zone.delete-program': 'Supprimer %1$s\u00A0?',
  'zone.delete-program.message': 'Ce programme n’arrose aucune autre zone.',
  'watering-events': 'Arrosage',
  'zone.last-watering': 'Dernier',
  'zone.next-watering': 'Prochain',
  'zone.not-watered': 'Jamais encore',
  'zone.smart-next': 'Quand le sol en a besoin',
  'zone.not-scheduled': 'Pas prévu',
  'zone.flow-sensor-data': 'Écoulement',
  'zone.flow-rate': 'Débit',
  'zone.recalibrate-flow-rate': 'Mesurer de nouveau',
  'zone.correct-moisture': 'Touchez pour corriger',
  'zone.test-time': 'Tester la zone',

  'zone.flow-calibration': 'Mesurer le débit',
  'zone.flow-volume': 'Jusqu’ici',
  'zone.recalibration.start': 'Mesurer',
  'zone.recalibration.test-finished': 'Terminé\u00A0: le débit de cette zone est de %1$s.',
  'zone.recalibration.too-short':
    'C’était trop court pour mesurer. Recommencez, et laissez la zone arroser jusqu’au bout.',
  'zone.recalibration.flow-too-low-message':
    'Il est passé moins de %1$s. Vérifiez que l’eau est ouverte et que la vanne de la zone s’ouvre, puis mesurez de nouveau.',
  'onboarding.zone-test.help-message':
    'La zone arrose une demi-minute. Fermez toute autre arrivée d’eau pendant ce temps, pour que seule cette zone compte.',
  'onboarding.zone-test.help-message-pump':
    'Dès que sa pompe tourne, la zone arrose une demi-minute. Fermez toute autre arrivée d’eau pendant ce temps, pour que seule cette zone compte.',
  'onboarding.zone-test.help-message-hose-tap':
    'La zone arrose une demi-minute. Ouvrez le robinet en grand et laissez couler le tuyau comme d’habitude.',

  'soil-moisture-level': 'Humidité du sol',
  'zone.soil-moisture.accuracy':
    'Voici l’humidité que nous estimons pour le sol de %1$s. Enfoncez-y un doigt\u00A0: si l’impression est différente, corrigez.',
  'zone.soil-moisture.good-start-value':
    'Après une bonne pluie, il est plein. Quand les plantes commencent à faner, il est vide.',
  'zone.soil-moisture.drag-to-adjust': 'Faites glisser l’eau vers le haut ou le bas',

  photo: 'Photo',
  'choose-from-library': 'Choisir une photo',
  'modals.image-picker.enable-permissions': 'Pas d’accès à l’appareil photo',
  'modals.image-picker.enable-camera-permissions':
    'Autorisez l’appareil photo dans les réglages de votre téléphone, puis prenez la photo.',
  'app-settings': 'Ouvrir les réglages',

  'add-all': 'Tout ajouter',
  'remove-all': 'Tout retirer',
  'zones.number-unknown': 'Combien y a-t-il de zones\u00A0?',
  'zones.number-unknown.message':
    'Votre programmateur ne l’a pas encore dit. Vérifiez qu’il est alimenté et connecté.',
  'zone.now-watering': 'Arrosage en cours\u00A0: %1$s',
  'zone.add': 'Ajouter %1$s',
  'zone.delete-zone': 'Supprimer %1$s\u00A0?',
  'zones.delete-one-zones-warning':
    'Son nom, sa photo et ses réglages disparaissent aussi, et plus aucun programme ne l’arrose. Cela se fera à l’enregistrement.',
  'zone.delete-all-zones': 'Supprimer toutes les zones\u00A0?',
  'zones.delete-all-zones-warning':
    'Leurs noms, photos et réglages disparaissent aussi, ainsi que tous les programmes. Cela se fera à l’enregistrement.',
  'zones.choose-all': 'Tout choisir',
  'zones.choose-none': 'Ne rien choisir',
};
