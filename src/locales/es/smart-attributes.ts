/*
 * Phrases in Spanish everything smart watering asks about a zone and everything it works out from
 * the answers. First come the questions on soil, plants, sprinklers, sun, rain and slope, then the
 * resulting duration and interval with ways to adjust them, then drought savings and a table of
 * all the values. Many values appear twice, once on their own screen and once under "advanced",
 * often with the same name, such as "Agua que llega". Rewording one place alone would make a
 * single value look like two.
 */
import type * as english from '../en/smart-attributes';
import type { TextsOf } from '../languages';

/**
 * Zone questions put the name before a colon, so any name fits without agreement: "Patio: ¿qué
 * suelo hay ahí?" Numbered slots may be reordered: 'typed-head-count' prints its second argument
 * first, so arguments a and b read "b × a". 'in-percent' doubles its percent sign because it is a
 * format, and "Pendiente" becomes "Pendiente (%)". Explanations state a direction that must
 * survive rewording: less water arriving means longer runs, and a higher usable share means longer
 * but fewer waterings. The shape instructions mention a dot and a yellow area, so they depend on
 * how the drawing looks.
 */
export const smartAttributes: TextsOf<'es', typeof english.smartAttributes> = {
  'smart-attributes.choose': 'Elige lo que mejor corresponda.',
  'zone.advanced-zone-settings': 'Avanzado',
  'zone.advanced-warning': 'Cambia esto solo si lo mediste: el riego inteligente se basa en ello.',
  'reset-to-default?': '¿Volver al valor habitual?',
  or: 'o',

  'smart-attributes.soil-type.what-soil-type?': '%1$s: ¿qué suelo hay ahí?',
  'zone.basic-intake-rate': 'Absorbe',
  'zone.basic-intake-rate.explanation': 'Cuánta agua penetra en una hora. La que cae más rápido se escurre.',

  'smart-attributes.plant-type.what-plant-type?': '%1$s: ¿qué crece ahí?',
  'zone.plant-type.root-zone-depth': 'Raíces hasta',
  'zone.plant-type.root-zone-depth.explanation':
    'Qué tan profundas son la mayoría de las raíces. Las más profundas encuentran más agua, y así dura más.',

  'smart-attributes.sprinkler-type.what-sprinkler-type?': '%1$s: ¿con qué se riega?',
  'application-rate': 'Agua por hora',
  'application-rate.explanation':
    'La altura que tendría el agua después de una hora si nada penetrara. Unos vasos en el césped te lo dicen.',
  'catch-cup-test': 'Medir con vasos',
  'smart-attributes.sprinkler-type.change-type': '¿Cambiar el aspersor?',
  'smart-attributes.sprinkler-shape.change-sprinkler-type?':
    'El área que dibujaste solo vale para el aspersor anterior. Puedes dibujar una nueva.',
  'smart-attributes.sprinkler-type.change-anyway': 'Cambiar',

  'smart-attributes.sunlight.how-much-sun?': '%1$s: ¿cuánto sol le da?',
  'zone.sunlight.direct-sunlight': 'Sol directo',
  'zone.sunlight.explanation': 'En un día despejado de verano. Las plantas a la sombra necesitan menos agua.',

  'smart-attributes.how-much': '¿Cuánta lluvia llega ahí?',
  'amount-of-rainfull': 'Lluvia que cuenta',
  'amount-of-rainfull.explanation': 'La parte de la lluvia que llega al suelo y penetra.',

  'smart-attributes.soil-type.what-slope-type?': '%1$s: ¿es un terreno plano?',
  'zone.slope.average-grade': 'Pendiente',
  'zone.slope.explanation': 'Con 10%, subes un paso por cada diez.',

  'smart-attributes.adjust-sprinkler-head-distance': '¿Hasta dónde llega el agua?',
  'smart-attributes.adjust-sprinkler-head-area': '¿Qué área riega un aspersor?',
  'smart-attributes.adjust-spray-head-angle': '¿Qué alcance y qué ángulo tiene?',
  'smart-attributes.sprinkler-shape.how-to':
    'El punto es uno de tus aspersores. Desliza hasta que el área amarilla sea tan grande como la que riega.',
  'smart-attributes.sprinkler-shape.not-drip':
    'Las líneas de goteo riegan justo donde están. No hay nada que dibujar.',
  'smart-attributes.sprinkler-shape.arc': '%1$s, %2$s°',
  'smart-attributes.sprinkler-shape.circle': '%1$s alrededor',
  'smart-attributes.sprinkler-shape.rectangle': '%1$s × %2$s',
  'width-abbrv': 'Ancho',
  'height-abbrv': 'Largo',
  'radius-abbrv': 'Alcance',
  'angle-abbrv': 'Ángulo',

  'smart-attributes.head-count.what-head-count?': '%1$s: ¿cuántos aspersores hay?',
  'smart-attributes.head-count.how-to-test': '¿No sabes? Abre el agua 2 minutos y cuéntalos.',
  'smart-attributes.head-count.typed-head-count': '%2$s × %1$s',

  'smart-attributes': 'Suelo, plantas, sol',
  'smart-attributes.smart-description':
    'Riega cuando el suelo lo necesita. Cuanto más cuentes de esta zona, mejor se ajusta.',
  'smart-attributes.not-told': 'Aún no indicado',
  'soil-type': 'Suelo',
  'plant-type': 'Plantas',
  'sprinkler-type': 'Aspersor',
  'smart-attributes.sprinkler-shape': 'Área que riega',
  'smart-attributes.sprinkler-shape.none': 'Aún no dibujada',
  sunlight: 'Sol',
  rainfall: 'Lluvia',
  slope: 'Pendiente',
  'head-count': 'Número de aspersores',
  'head-count.none': 'Aún no contados',
  'catch-cups': 'Prueba de vasos',
  'catch-cups.none': 'Aún no hay vasos medidos',
  'zone.cups.one-cup': '1 vaso medido',
  'zone.cups.configured-cup': '%1$s vasos medidos',
  'schedule-adjustments': 'Ajustes del riego',
  'schedule-adjustments.detail': 'Cuánto tiempo y cada cuánto riega',
  'zone.advanced-details': 'Todos los valores',
  'zone.advanced-details.detail': 'Con lo que calcula el riego inteligente',
  'drought-settings': 'Sequía',

  'smart-attributes.adjustment.make-adjustments':
    'Esto resulta de lo que dijiste de la zona. Si recibe demasiada agua o muy poca, ajústalo.',
  'smart-attributes.days-between-watering': 'Días entre riegos',
  'smart-attributes.schedule-adjustments.no-watering': 'Sin agua',
  'estimated-runtime': 'Duración',
  'smart-attributes.schedule-adjustments.each-watering': 'Cada riego',
  'smart-attributes.schedule-adjustments.runtime-minutes': '%1$s\u00A0min',
  'estimated-cycles': 'Pasadas',
  'estimated-cycles.explanation': 'Para que el agua penetre antes de que llegue más',
  'smart-attributes.schedule-adjustments.estimated-cycles': '%1$s',

  'adjust-run-time': 'Regar más o menos tiempo',
  'zone.watering-duration': '¿Cuánto tiempo riega?',
  'smart-attributes.efficiency': 'Agua que llega',
  'smart-attributes.efficiency.explanation':
    'El viento y los aspersores disparejos le quitan una parte a las raíces. Cuanto menos llega, más tiempo riega.',
  'smart-attributes.all-water-arrives': 'Ya llega toda el agua.',
  'smart-attributes.longer': 'Más largo',
  'smart-attributes.shorter': 'Más corto',
  'smart-attributes.running-time-not-accurate.title': 'Esta duración no puede ser correcta',
  'smart-attributes.running-time-not-accurate.content':
    'Revisa primero el suelo, las plantas y el aspersor de la zona. De ahí sale la duración.',

  'adjust-interval-days': 'Regar más o menos seguido',
  'smart-attributes.interval-adjustment': '¿Qué tanto puede secarse el suelo?',
  'smart-attributes.max-allowable-depletion': 'Agua utilizable',
  'smart-attributes.max-allowable-depletion.explanation':
    'La parte de su agua que las plantas ya usaron cuando llega el siguiente riego. Más significa riegos más largos, pero menos.',
  'smart-attributes.more-often': 'Más seguido',
  'smart-attributes.less-often': 'Menos seguido',

  'zone.drought.select-drought-level': '¿Ahorrar agua en una sequía?',
  'zone.drought.check-drought': 'Ver qué tan seco está cerca de ti',
  'zone.drought.area-drought-level': 'Sequía cerca de ti',
  'zone.drought.drought-factor': 'La zona recibe',
  'zone.drought.explanation':
    'La parte de su agua habitual que la zona recibe hasta que vuelvas a cambiar esto.',

  'smart-attributes.advanced-details.calculated-metrics':
    'Estos son los valores detrás del riego de “%1$s”. Resultan de tus respuestas; no necesitas tocarlos.',
  'smart-attributes.advanced.editable': 'Lo que puedes cambiar',
  'smart-attributes.advanced.computed': 'Lo que resulta hoy',
  'smart-attributes.advanced.in-percent': '%1$s (%%)',
  'smart-attributes.reset-to-defaults': 'Volver a los valores habituales',
  'smart-attributes.advanced.reset-all-editable':
    'Todos los valores vuelven a ser los del principio. Los que escribiste se pierden.',
  'smart-attributes.advanced.application-rate': 'Agua de los aspersores',
  'smart-attributes.advanced.application-rate.explanation': 'Qué altura tendría después de una hora',
  'smart-attributes.advanced.efficiency': 'Agua que llega',
  'smart-attributes.advanced.efficiency.explanation':
    'El resto se pierde por el viento y los aspersores disparejos',
  'smart-attributes.advanced.infiltration-rate': 'Agua que penetra',
  'smart-attributes.advanced.infiltration-rate.explanation': 'La que cae más rápido se escurre',
  'smart-attributes.advanced.root-zone': 'Profundidad de las raíces',
  'smart-attributes.advanced.root-zone.explanation': 'Las raíces más profundas encuentran más agua',
  'smart-attributes.advanced.plant-factor': 'Sed de las plantas',
  'smart-attributes.advanced.plant-factor.explanation': 'Comparada con un césped que nunca se seca',
  'smart-attributes.advanced.microflimate-factor': 'Sol y calor',
  'smart-attributes.advanced.microflimate-factor.explanation': 'Comparado con un lugar a pleno sol',
  'smart-attributes.advanced.rainfall-efficiency': 'Lluvia que cuenta',
  'smart-attributes.advanced.rainfall-efficiency.explanation': 'La parte que llega al suelo y penetra',
  'smart-attributes.advanced.max-allowable-depletion': 'Agua que las plantas pueden usar',
  'smart-attributes.advanced.max-allowable-depletion.explanation': 'Después de eso toca volver a regar',
  'smart-attributes.advanced.field-capacity': 'Agua en un suelo lleno',
  'smart-attributes.advanced.field-capacity.explanation':
    'De su volumen, un día después de una lluvia fuerte (capacidad de campo)',
  'smart-attributes.advanced.permanent-wilting-point': 'Agua en un suelo seco',
  'smart-attributes.advanced.permanent-wilting-point.explanation':
    'De su volumen, cuando las plantas se marchitan del todo (punto de marchitez)',
  'smart-attributes.advanced.standard-runtime': 'Duración',
  'smart-attributes.advanced.standard-runtime.explanation':
    'Hasta que las plantas tengan toda el agua que alcanzan',
  'smart-attributes.advanced.et-o': 'Evaporación',
  'smart-attributes.advanced.et-o.explanation': 'Lo que pierde hoy un césped al sol (ETo)',
  'smart-attributes.advanced.et-c': 'Agua que usan tus plantas',
  'smart-attributes.advanced.et-c.explanation': 'Lo que pierde hoy esta zona (ETc)',
  'smart-attributes.advanced.current-water-level': 'Agua en el suelo',
  'smart-attributes.advanced.current-water-level.explanation': 'Hasta donde llegan las raíces',
};
