/*
 * Holds the French texts for telling the app which zones are wired, testing them one by one or all
 * together, and naming them. A test is worded in three tenses, before, during and after watering,
 * and the reader must pick the one matching the current moment. Parallel texts without a zone
 * number serve a device that has a single outlet. Flow measurement runs along with the test, which
 * is why several texts ask the user to let the water run to the end. Some sentences quote button
 * labels that are defined in the same table, so those entries have to change together.
 */
import type * as english from '../en/new-zones';
import type { TextsOf } from '../languages';

/**
 * 'onboarding.zone-test.if-not' quotes the label in 'onboarding.zone-test.not-right', and
 * 'press-test' names the 'Tester' button; renaming a label without its mention would point users
 * at a button that isn't there. 'zone-test.count' uses argument 1 twice, once as the number and
 * once to choose between the two forms in brackets, so 3 of 8 is meant to read '3 zones sur 8'.
 * The meaning of argument 1 varies elsewhere: it's a number after 'La zone', a zone's name in
 * 'Photo de %1$s', a remaining time in 'still-measuring', and an amount with its unit in
 * 'flow-too-low-message'.
 */
export const newZones: TextsOf<'fr', typeof english.newZones> = {
  'onboarding.zone-connect': 'Zones',
  'zone.connect': 'Quels numéros ont un fil\u00A0?',
  'onboarding.zone-connect.select-zones':
    'Ouvrez le couvercle et regardez. Chaque fil arrose une partie du jardin.',
  'onboarding.zone-connect.select-at-least-one': 'Choisissez les zones qui ont un fil.',
  'onboarding.zone-connect.no-zones': 'Votre contrôleur n’a pas encore dit combien il a de zones.',
  'onboarding.zone-connect.none': 'Aucune zone n’est choisie',
  'onboarding.zone-connect.go-on-without': 'Continuer sans zones',

  'zone-test': 'Test des zones',
  'zone-test-one-station': 'Tester',
  'zone-test.count': '%1$s %1$[zone|zones] sur %2$s',
  'onboarding.zone-test.question': 'La zone %1$s arrose-t-elle\u00A0?',
  'onboarding.zone-test.press-test': 'Appuyez sur Tester, puis allez voir quels arroseurs marchent.',
  'onboarding.zone-test.calibrate-flow-sensor':
    'Le test mesure aussi le débit\u00A0: laissez-le aller jusqu’au bout.',
  'onboarding.zone-test.does-it-water': 'La zone %1$s arrose-t-elle maintenant\u00A0?',
  'onboarding.zone-test.go-and-look': 'Allez voir. Seuls ses arroseurs doivent marcher.',
  'onboarding.zone-test.did-it-water': 'La zone %1$s a-t-elle arrosé\u00A0?',
  'onboarding.zone-test.if-not': 'Si rien n’est venu, voyez «\u00A0Un problème\u00A0?\u00A0».',
  'onboarding.zone-test.only-question': 'Est-ce qu’il arrose\u00A0?',
  'onboarding.zone-test.does-only-water': 'Est-ce qu’il arrose maintenant\u00A0?',
  'onboarding.zone-test.go-and-look-only': 'Allez voir.',
  'onboarding.zone-test.did-only-water': 'A-t-il arrosé\u00A0?',
  'onboarding.zone-test.stops-by-itself': 'Elle s’arrête ensuite toute seule',
  'onboarding.zone-test.photo': 'Photo de la zone',
  'onboarding.zone-test.photo-of': 'Photo de %1$s',
  'onboarding.zone-test.not-right': 'Un problème\u00A0?',
  'onboarding.zone-test.help':
    'Si rien n’arrose, vérifiez que l’arrivée d’eau est ouverte et que les deux fils de la zone tiennent bien dans le programmateur et à la vanne. Si d’autres arroseurs marchent, deux fils sont inversés.',
  'onboarding.zone-test.help-hose-tap':
    'Si rien ne vient, ouvrez le robinet en grand et vérifiez que le tuyau n’est ni plié ni fermé au bout.',
  'onboarding.zone-test.fault':
    'La zone %1$s a un problème de câblage. Vérifiez ses fils, puis testez-la de nouveau.',
  'onboarding.zone-test.not-measured': 'Le débit n’est pas encore mesuré',
  'onboarding.zone-test.measure-later': 'Mesurer plus tard',
  'zone-test.still-measuring': 'La mesure est en cours. Encore %1$s.',
  'onboarding.zone-test.let-it-run': 'Laisser arroser',
  'onboarding.zone-test.skip-calibration-warning':
    'Testez la zone et laissez-la arroser jusqu’à ce qu’elle s’arrête. Ou mesurez son débit plus tard, sur sa page.',
  'onboarding.zone-test.flow-too-low-title': 'Trop peu d’eau',
  'onboarding.zone-test.flow-too-low-message':
    'Il est passé moins de %1$s. Vérifiez que l’eau est ouverte et que la vanne de la zone s’ouvre, puis refaites le test.',
  'zone-test.test-again': 'Refaire le test',

  'onboarding.zone-name.question': 'Qu’arrose la zone %1$s\u00A0?',
  'onboarding.zone-test.name-photo-zone': 'Un nom en dit plus qu’un numéro.',
  'onboarding.zone-name.name': 'Nom',

  'zone-test.jnv.question': 'Toutes les zones arrosent-elles\u00A0?',
  'zone-test.jnv.instruct-test-zones': 'Appuyez sur Tester, puis allez voir.',
  'zone-test.jnv.edit-name': 'Renommer %1$s',
  'zone-test.jnv.what-is-it-called': 'Comment s’appelle %1$s\u00A0?',
  'zone-test.test': 'Tester',
  'zone-test.test-all': 'Tout tester',
  'zone-test.stop-all': 'Tout arrêter',
  'clear-all': 'Tout vider',
  'zone-test.waiting': 'En attente',
  'zone-test.works': 'Fonctionne',
  'zone-test.fault': 'Problème',
  'zone-test.check-wire': 'Vérifiez son fil',
};
