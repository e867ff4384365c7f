/*
 * Holds the French wording for a zone's soil, plants, sun, slope and sprinklers, and for the
 * watering values that follow from them, as one flat table from text key to string. The English
 * module is imported for its type alone, so this import loads nothing at run time; the type of its
 * table is what this one is declared against. Nothing runs here beyond building the object. gapsIn
 * in src/locales/gaps.ts walks the English keys of a language's texts and reports a text that is
 * missing, blank or has other placeholders than the English one.
 */
import type * as english from '../en/smart-attributes';
import type { TextsOf } from '../languages';

export const smartAttributes: TextsOf<'fr', typeof english.smartAttributes> = {
  'smart-attributes.choose': 'Choisissez ce qui convient le mieux.',
  'zone.advanced-zone-settings': 'Avancé',
  'zone.advanced-warning': 'Ne changez ceci que si vous l’avez mesuré\u00A0: l’arrosage intelligent s’y fie.',
  'reset-to-default?': 'Revenir à la valeur habituelle\u00A0?',
  or: 'ou',

  'smart-attributes.soil-type.what-soil-type?': '%1$s\u00A0: quel sol y a-t-il\u00A0?',
  'zone.basic-intake-rate': 'Absorbe',
  'zone.basic-intake-rate.explanation':
    'La quantité d’eau qui pénètre en une heure. Ce qui tombe plus vite ruisselle.',

  'smart-attributes.plant-type.what-plant-type?': '%1$s\u00A0: qu’est-ce qui y pousse\u00A0?',
  'zone.plant-type.root-zone-depth': 'Racines jusqu’à',
  'zone.plant-type.root-zone-depth.explanation':
    'La profondeur de la plupart des racines. Plus elles vont profond, plus elles trouvent d’eau, et plus celle-ci dure.',

  'smart-attributes.sprinkler-type.what-sprinkler-type?': '%1$s\u00A0: avec quoi arrosez-vous\u00A0?',
  'application-rate': 'Eau par heure',
  'application-rate.explanation':
    'La hauteur d’eau après une heure si rien ne pénétrait dans le sol. Quelques gobelets sur la pelouse vous le disent.',
  'catch-cup-test': 'Mesurer avec des gobelets',
  'smart-attributes.sprinkler-type.change-type': 'Changer d’arroseur\u00A0?',
  'smart-attributes.sprinkler-shape.change-sprinkler-type?':
    'La surface que vous avez dessinée ne vaut que pour l’ancien arroseur. Vous pourrez en dessiner une autre.',
  'smart-attributes.sprinkler-type.change-anyway': 'Changer',

  'smart-attributes.sunlight.how-much-sun?': '%1$s\u00A0: y a-t-il du soleil\u00A0?',
  'zone.sunlight.direct-sunlight': 'Soleil direct',
  'zone.sunlight.explanation': 'Un jour d’été sans nuages. À l’ombre, les plantes ont besoin de moins d’eau.',

  'smart-attributes.how-much': 'Combien de pluie y arrive\u00A0?',
  'amount-of-rainfull': 'Pluie qui compte',
  'amount-of-rainfull.explanation': 'La part de la pluie qui atteint le sol et y pénètre.',

  'smart-attributes.soil-type.what-slope-type?': '%1$s\u00A0: le terrain est-il plat\u00A0?',
  'zone.slope.average-grade': 'Pente',
  'zone.slope.explanation': 'À 10\u00A0%, on monte d’un pas tous les dix pas.',

  'smart-attributes.adjust-sprinkler-head-distance': 'Jusqu’où va l’eau\u00A0?',
  'smart-attributes.adjust-sprinkler-head-area': 'Quelle surface arrose un arroseur\u00A0?',
  'smart-attributes.adjust-spray-head-angle': 'Quelle portée et quel angle a-t-il\u00A0?',
  'smart-attributes.sprinkler-shape.how-to':
    'Le point est l’un de vos arroseurs. Faites glisser jusqu’à ce que la surface jaune soit aussi grande que celle qu’il arrose.',
  'smart-attributes.sprinkler-shape.not-drip':
    'Les tuyaux de goutte-à-goutte arrosent là où ils sont posés. Il n’y a rien à dessiner.',
  'smart-attributes.sprinkler-shape.arc': '%1$s, %2$s°',
  'smart-attributes.sprinkler-shape.circle': '%1$s tout autour',
  'smart-attributes.sprinkler-shape.rectangle': '%1$s × %2$s',
  'width-abbrv': 'Largeur',
  'height-abbrv': 'Longueur',
  'radius-abbrv': 'Portée',
  'angle-abbrv': 'Angle',

  'smart-attributes.head-count.what-head-count?': '%1$s\u00A0: combien d’arroseurs y a-t-il\u00A0?',
  'smart-attributes.head-count.how-to-test': 'Pas sûr\u00A0? Ouvrez l’eau 2 minutes et comptez-les.',
  'smart-attributes.head-count.typed-head-count': '%2$s × %1$s',

  'smart-attributes': 'Sol, plantes, soleil',
  'smart-attributes.smart-description':
    'Arrose quand le sol en a besoin. Plus vous en dites sur cette zone, mieux il s’y adapte.',
  'smart-attributes.not-told': 'Pas encore indiqué',
  'soil-type': 'Sol',
  'plant-type': 'Plantes',
  'sprinkler-type': 'Arroseur',
  'smart-attributes.sprinkler-shape': 'Surface arrosée',
  'smart-attributes.sprinkler-shape.none': 'Pas encore dessinée',
  sunlight: 'Soleil',
  rainfall: 'Pluie',
  slope: 'Pente',
  'head-count': 'Nombre d’arroseurs',
  'head-count.none': 'Pas encore comptés',
  'catch-cups': 'Test des gobelets',
  'catch-cups.none': 'Pas encore de gobelets mesurés',
  'zone.cups.one-cup': '1 gobelet mesuré',
  'zone.cups.configured-cup': '%1$s gobelets mesurés',
  'schedule-adjustments': 'Ajustements',
  'schedule-adjustments.detail': 'Durée et fréquence de l’arrosage',
  'zone.advanced-details': 'Toutes les valeurs',
  'zone.advanced-details.detail': 'Ce avec quoi calcule l’arrosage intelligent',
  'drought-settings': 'Sécheresse',

  'smart-attributes.adjustment.make-adjustments':
    'Cela découle de ce que vous avez dit de la zone. Si elle reçoit trop ou trop peu d’eau, ajustez.',
  'smart-attributes.days-between-watering': 'Jours entre deux arrosages',
  'smart-attributes.schedule-adjustments.no-watering': 'Pas d’eau',
  'estimated-runtime': 'Durée',
  'smart-attributes.schedule-adjustments.each-watering': 'Chaque arrosage',
  'smart-attributes.schedule-adjustments.runtime-minutes': '%1$s\u00A0min',
  'estimated-cycles': 'Passages',
  'estimated-cycles.explanation': 'Pour que l’eau pénètre avant qu’il en revienne',
  'smart-attributes.schedule-adjustments.estimated-cycles': '%1$s',

  'adjust-run-time': 'Arroser plus ou moins longtemps',
  'zone.watering-duration': 'Combien de temps arrose-t-il\u00A0?',
  'smart-attributes.efficiency': 'Eau qui arrive',
  'smart-attributes.efficiency.explanation':
    'Le vent et des arroseurs irréguliers en détournent une partie des racines. Moins il en arrive, plus l’arrosage dure.',
  'smart-attributes.all-water-arrives': 'Toute l’eau arrive déjà.',
  'smart-attributes.longer': 'Plus long',
  'smart-attributes.shorter': 'Plus court',
  'smart-attributes.running-time-not-accurate.title': 'Cette durée ne peut pas être juste',
  'smart-attributes.running-time-not-accurate.content':
    'Vérifiez d’abord le sol, les plantes et l’arroseur de la zone. La durée en découle.',

  'adjust-interval-days': 'Arroser plus ou moins souvent',
  'smart-attributes.interval-adjustment': 'Jusqu’où le sol peut-il sécher\u00A0?',
  'smart-attributes.max-allowable-depletion': 'Eau consommable',
  'smart-attributes.max-allowable-depletion.explanation':
    'La part de leur eau que les plantes ont bue quand vient l’arrosage suivant. Plus elle est grande, plus les arrosages sont longs, mais rares.',
  'smart-attributes.more-often': 'Plus souvent',
  'smart-attributes.less-often': 'Moins souvent',

  'zone.drought.select-drought-level': 'Économiser l’eau en cas de sécheresse\u00A0?',
  'zone.drought.check-drought': 'Voir la sécheresse près de chez vous',
  'zone.drought.area-drought-level': 'Sécheresse près de chez vous',
  'zone.drought.drought-factor': 'La zone reçoit',
  'zone.drought.explanation':
    'La part de son eau habituelle que la zone reçoit jusqu’à ce que vous changiez ce réglage.',

  'smart-attributes.advanced-details.calculated-metrics':
    'Voici les valeurs derrière l’arrosage de «\u00A0%1$s\u00A0». Elles découlent de vos réponses\u00A0; vous n’avez pas besoin d’y toucher.',
  'smart-attributes.advanced.editable': 'Ce que vous pouvez changer',
  'smart-attributes.advanced.computed': 'Ce qui en découle aujourd’hui',
  'smart-attributes.advanced.in-percent': '%1$s (%%)',
  'smart-attributes.reset-to-defaults': 'Revenir aux valeurs habituelles',
  'smart-attributes.advanced.reset-all-editable':
    'Toutes les valeurs redeviennent celles du début. Celles que vous avez saisies sont perdues.',
  'smart-attributes.advanced.application-rate': 'Eau des arroseurs',
  'smart-attributes.advanced.application-rate.explanation': 'La hauteur qu’elle aurait après une heure',
  'smart-attributes.advanced.efficiency': 'Eau qui arrive',
  'smart-attributes.advanced.efficiency.explanation':
    'Le reste se perd par le vent et des arroseurs irréguliers',
  'smart-attributes.advanced.infiltration-rate': 'Eau qui pénètre',
  'smart-attributes.advanced.infiltration-rate.explanation': 'Ce qui tombe plus vite ruisselle',
  'smart-attributes.advanced.root-zone': 'Profondeur des racines',
  'smart-attributes.advanced.root-zone.explanation': 'Des racines plus profondes trouvent plus d’eau',
  'smart-attributes.advanced.plant-factor': 'Soif des plantes',
  'smart-attributes.advanced.plant-factor.explanation': 'Par rapport à une pelouse jamais sèche',
  'smart-attributes.advanced.microflimate-factor': 'Soleil et chaleur',
  'smart-attributes.advanced.microflimate-factor.explanation': 'Par rapport à un endroit en plein soleil',
  'smart-attributes.advanced.rainfall-efficiency': 'Pluie qui compte',
  'smart-attributes.advanced.rainfall-efficiency.explanation': 'La part qui atteint le sol et y pénètre',
  'smart-attributes.advanced.max-allowable-depletion': 'Eau que les plantes peuvent consommer',
  'smart-attributes.advanced.max-allowable-depletion.explanation': 'Au-delà, c’est le moment d’arroser',
  'smart-attributes.advanced.field-capacity': 'Eau d’un sol plein',
  'smart-attributes.advanced.field-capacity.explanation':
    'En volume, un jour après une forte pluie (capacité au champ)',
  'smart-attributes.advanced.permanent-wilting-point': 'Eau d’un sol sec',
  'smart-attributes.advanced.permanent-wilting-point.explanation':
    'En volume, quand les plantes fanent pour de bon (point de flétrissement)',
  'smart-attributes.advanced.standard-runtime': 'Durée',
  'smart-attributes.advanced.standard-runtime.explanation':
    'Jusqu’à ce que les plantes aient toute l’eau à leur portée',
  'smart-attributes.advanced.et-o': 'Évapora\u00ADtion',
  'smart-attributes.advanced.et-o.explanation': 'Ce que perd aujourd’hui une pelouse au soleil (ETo)',
  'smart-attributes.advanced.et-c': 'Eau que consom\u00ADment vos plantes',
  'smart-attributes.advanced.et-c.explanation': 'Ce que perd cette zone aujourd’hui (ETc)',
  'smart-attributes.advanced.current-water-level': 'Eau dans le sol',
  'smart-attributes.advanced.current-water-level.explanation': 'Jusqu’à la profondeur des racines',
};
