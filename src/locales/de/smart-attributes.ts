/*
 * Contains the German texts with which a zone is described to smart watering: soil, plants,
 * sprinklers, sun, rain, slope and the area covered. Further groups cover the adjustments to
 * running time, interval and drought saving, and a list of the detailed values behind the
 * calculation. The wording explains quantities in everyday terms, while the calculation itself
 * happens elsewhere. Several quantities appear twice, once where they are edited and once under
 * the "smart-attributes.advanced." keys, so a change of term usually concerns both places. The
 * single exported object is plain data typed by the English table.
 */
import type * as english from '../en/smart-attributes';
import type { TextsOf } from '../languages';

/**
 * Placeholder numbers pick arguments, not positions: the typed head count prints its second
 * argument first, so "Rotor" and 6 give "6 × Rotor". The arc text already carries the degree sign,
 * so the angle must arrive as a bare number: "4 m" and 90 give "4 m, 90°". "%%" is the
 * printf-style way to write one literal percent sign. Zone questions put the name before a colon,
 * which spares it any German case ending. "Becher" is the same in singular and plural, so the
 * one-cup and counted texts agree. The depletion text states a trade-off: a higher share means
 * longer but fewer waterings.
 */
export const smartAttributes: TextsOf<'de', typeof english.smartAttributes> = {
  'smart-attributes.choose': 'Wähle, was am besten passt.',
  'zone.advanced-zone-settings': 'Erweitert',
  'zone.advanced-warning':
    'Ändere das nur, wenn du es gemessen hast: Die smarte Bewässerung verlässt sich darauf.',
  'reset-to-default?': 'Zurück zum üblichen Wert?',
  or: 'oder',

  'smart-attributes.soil-type.what-soil-type?': '%1$s: Welcher Boden ist hier?',
  'zone.basic-intake-rate': 'Nimmt auf',
  'zone.basic-intake-rate.explanation':
    'Wie viel Wasser in einer Stunde versickert. Was schneller kommt, läuft ab.',

  'smart-attributes.plant-type.what-plant-type?': '%1$s: Was wächst hier?',
  'zone.plant-type.root-zone-depth': 'Wurzeltiefe',
  'zone.plant-type.root-zone-depth.explanation':
    'Wie tief die meisten Wurzeln reichen. Tiefere Wurzeln finden mehr Wasser, es reicht also länger.',

  'smart-attributes.sprinkler-type.what-sprinkler-type?': '%1$s: Womit wird hier bewässert?',
  'application-rate': 'Wasser pro Stunde',
  'application-rate.explanation':
    'Wie hoch das Wasser nach einer Stunde stünde, wenn nichts versickerte. Ein paar Becher auf dem Rasen sagen es dir.',
  'catch-cup-test': 'Mit Bechern messen',
  'smart-attributes.sprinkler-type.change-type': 'Anderer Regner?',
  'smart-attributes.sprinkler-shape.change-sprinkler-type?':
    'Die Fläche, die du gezeichnet hast, passt nur zum bisherigen Regner. Du kannst eine neue zeichnen.',
  'smart-attributes.sprinkler-type.change-anyway': 'Ändern',

  'smart-attributes.sunlight.how-much-sun?': '%1$s: Wie sonnig ist es hier?',
  'zone.sunlight.direct-sunlight': 'Direkte Sonne',
  'zone.sunlight.explanation': 'An einem klaren Sommertag. Pflanzen im Schatten brauchen weniger Wasser.',

  'smart-attributes.how-much': 'Wie viel Regen kommt dort an?',
  'amount-of-rainfull': 'Regen, der zählt',
  'amount-of-rainfull.explanation': 'Der Teil des Regens, der den Boden erreicht und versickert.',

  'smart-attributes.soil-type.what-slope-type?': '%1$s: Ist es hier eben?',
  'zone.slope.average-grade': 'Gefälle',
  'zone.slope.explanation': 'Bei 10\u00A0% geht es auf zehn Schritten einen Schritt nach oben.',

  'smart-attributes.adjust-sprinkler-head-distance': 'Wie weit reicht das Wasser?',
  'smart-attributes.adjust-sprinkler-head-area': 'Welche Fläche bewässert ein Regner?',
  'smart-attributes.adjust-spray-head-angle': 'Wie weit spritzt und dreht er sich?',
  'smart-attributes.sprinkler-shape.how-to':
    'Der Punkt ist einer deiner Regner. Schiebe, bis die gelbe Fläche so groß ist wie die, die er bewässert.',
  'smart-attributes.sprinkler-shape.not-drip':
    'Tropfschläuche bewässern genau dort, wo sie liegen. Hier gibt es nichts zu zeichnen.',
  'smart-attributes.sprinkler-shape.arc': '%1$s, %2$s°',
  'smart-attributes.sprinkler-shape.circle': '%1$s rundum',
  'smart-attributes.sprinkler-shape.rectangle': '%1$s × %2$s',
  'width-abbrv': 'Breite',
  'height-abbrv': 'Länge',
  'radius-abbrv': 'Reichweite',
  'angle-abbrv': 'Winkel',

  'smart-attributes.head-count.what-head-count?': '%1$s: Wie viele Regner gibt es hier?',
  'smart-attributes.head-count.how-to-test': 'Nicht sicher? Dreh das Wasser 2 Minuten auf und zähle sie.',
  'smart-attributes.head-count.typed-head-count': '%2$s × %1$s',

  'smart-attributes': 'Boden, Pflanzen, Sonne',
  'smart-attributes.smart-description':
    'Gießt, wenn der Boden es braucht. Je mehr du über diese Zone sagst, desto besser passt es.',
  'smart-attributes.not-told': 'Noch nicht angegeben',
  'soil-type': 'Boden',
  'plant-type': 'Pflanzen',
  'sprinkler-type': 'Regner',
  'smart-attributes.sprinkler-shape': 'Bewässerte Fläche',
  'smart-attributes.sprinkler-shape.none': 'Noch nicht gezeichnet',
  sunlight: 'Sonne',
  rainfall: 'Regen',
  slope: 'Gefälle',
  'head-count': 'Anzahl der Regner',
  'head-count.none': 'Noch nicht gezählt',
  'catch-cups': 'Bechertest',
  'catch-cups.none': 'Noch keine Becher gemessen',
  'zone.cups.one-cup': '1 Becher gemessen',
  'zone.cups.configured-cup': '%1$s Becher gemessen',
  'schedule-adjustments': 'Anpassungen',
  'schedule-adjustments.detail': 'Wie lange und wie oft gegossen wird',
  'zone.advanced-details': 'Alle Werte',
  'zone.advanced-details.detail': 'Womit die smarte Bewässerung rechnet',
  'drought-settings': 'Trockenheit',

  'smart-attributes.adjustment.make-adjustments':
    'Das ergibt sich aus deinen Angaben zur Zone. Wenn sie zu viel oder zu wenig bekommt, pass es an.',
  'smart-attributes.days-between-watering': 'Tage zwischen den Bewässerungen',
  'smart-attributes.schedule-adjustments.no-watering': 'Pause',
  'estimated-runtime': 'Laufzeit',
  'smart-attributes.schedule-adjustments.each-watering': 'Jede Bewässerung',
  'smart-attributes.schedule-adjustments.runtime-minutes': '%1$s Min.',
  'estimated-cycles': 'Durchgänge',
  'estimated-cycles.explanation': 'Damit das Wasser versickert, bevor mehr kommt',
  'smart-attributes.schedule-adjustments.estimated-cycles': '%1$s',

  'adjust-run-time': 'Länger oder kürzer gießen',
  'zone.watering-duration': 'Wie lange läuft das Wasser?',
  'smart-attributes.efficiency': 'Wasser, das ankommt',
  'smart-attributes.efficiency.explanation':
    'Wind und ungleichmäßige Regner halten einen Teil von den Wurzeln fern. Je weniger ankommt, desto länger läuft das Wasser.',
  'smart-attributes.all-water-arrives': 'Es kommt schon alles Wasser an.',
  'smart-attributes.longer': 'Länger',
  'smart-attributes.shorter': 'Kürzer',
  'smart-attributes.running-time-not-accurate.title': 'Diese Laufzeit kann nicht stimmen',
  'smart-attributes.running-time-not-accurate.content':
    'Prüfe zuerst Boden, Pflanzen und Regner der Zone. Daraus ergibt sich die Laufzeit.',

  'adjust-interval-days': 'Öfter oder seltener gießen',
  'smart-attributes.interval-adjustment': 'Wie trocken darf der Boden werden?',
  'smart-attributes.max-allowable-depletion': 'Pflanzen dürfen verbrauchen',
  'smart-attributes.max-allowable-depletion.explanation':
    'So viel ihres Wassers ist weg, wenn die nächste Bewässerung kommt. Mehr heißt: längere Bewässerungen, aber weniger.',
  'smart-attributes.more-often': 'Öfter',
  'smart-attributes.less-often': 'Seltener',

  'zone.drought.select-drought-level': 'Bei Trockenheit Wasser sparen?',
  'zone.drought.check-drought': 'Sieh nach, wie trocken es bei dir ist',
  'zone.drought.area-drought-level': 'Trockenheit in deiner Gegend',
  'zone.drought.drought-factor': 'Die Zone bekommt',
  'zone.drought.explanation':
    'Der Teil ihres üblichen Wassers, den die Zone bekommt, bis du das wieder änderst.',

  'smart-attributes.advanced-details.calculated-metrics':
    'Mit diesen Werten wird „%1$s“ bewässert. Sie ergeben sich aus deinen Antworten; du musst nichts daran ändern.',
  'smart-attributes.advanced.editable': 'Was du ändern kannst',
  'smart-attributes.advanced.computed': 'Was sich heute daraus ergibt',
  'smart-attributes.advanced.in-percent': '%1$s (%%)',
  'smart-attributes.reset-to-defaults': 'Zurück zu den üblichen Werten',
  'smart-attributes.advanced.reset-all-editable':
    'Alle Werte werden wieder so, wie sie am Anfang waren. Was du eingegeben hast, geht verloren.',
  'smart-attributes.advanced.application-rate': 'Wasser aus den Regnern',
  'smart-attributes.advanced.application-rate.explanation': 'So hoch stünde es nach einer Stunde',
  'smart-attributes.advanced.efficiency': 'Wasser, das ankommt',
  'smart-attributes.advanced.efficiency.explanation':
    'Der Rest geht durch Wind und ungleichmäßige Regner verloren',
  'smart-attributes.advanced.infiltration-rate': 'Wasser, das versickert',
  'smart-attributes.advanced.infiltration-rate.explanation': 'Was schneller kommt, läuft ab',
  'smart-attributes.advanced.root-zone': 'Tiefe der Wurzeln',
  'smart-attributes.advanced.root-zone.explanation': 'Tiefere Wurzeln finden mehr Wasser',
  'smart-attributes.advanced.plant-factor': 'Durst der Pflanzen',
  'smart-attributes.advanced.plant-factor.explanation': 'Verglichen mit einem Rasen, der nie trocken ist',
  'smart-attributes.advanced.microflimate-factor': 'Sonne und Hitze',
  'smart-attributes.advanced.microflimate-factor.explanation': 'Verglichen mit einer Stelle in voller Sonne',
  'smart-attributes.advanced.rainfall-efficiency': 'Regen, der zählt',
  'smart-attributes.advanced.rainfall-efficiency.explanation':
    'Der Teil, der den Boden erreicht und versickert',
  'smart-attributes.advanced.max-allowable-depletion': 'Wasser, das Pflanzen verbrauchen dürfen',
  'smart-attributes.advanced.max-allowable-depletion.explanation':
    'Danach ist die nächste Bewässerung fällig',
  'smart-attributes.advanced.field-capacity': 'Wasser in vollem Boden',
  'smart-attributes.advanced.field-capacity.explanation':
    'Anteil am Volumen, einen Tag nach starkem Regen (Feldkapazität)',
  'smart-attributes.advanced.permanent-wilting-point': 'Wasser in trockenem Boden',
  'smart-attributes.advanced.permanent-wilting-point.explanation':
    'Anteil am Volumen, bei dem Pflanzen endgültig welken (Welkepunkt)',
  'smart-attributes.advanced.standard-runtime': 'Laufzeit',
  'smart-attributes.advanced.standard-runtime.explanation': 'Bis die Pflanzen alles haben, was sie erreichen',
  'smart-attributes.advanced.et-o': 'Verduns\u00ADtung',
  'smart-attributes.advanced.et-o.explanation': 'Was ein Rasen in der Sonne heute verliert (ETo)',
  'smart-attributes.advanced.et-c': 'Wasser, das deine Pflanzen verbrauchen',
  'smart-attributes.advanced.et-c.explanation': 'Was diese Zone heute verliert (ETc)',
  'smart-attributes.advanced.current-water-level': 'Wasser im Boden',
  'smart-attributes.advanced.current-water-level.explanation': 'So tief, wie die Wurzeln reichen',
};
