/*
 * Supplies the Italian texts for describing a zone so that smart watering can work out how long
 * and how often to water it. Questions come first, about soil, plants, sprinklers, sun, rain and
 * slope, each with an explanation in everyday words. From the answers follow the duration, the
 * number of passes and the days between waterings, which the user can then adjust. Drought
 * settings cut the zone to a share of its usual water. The advanced texts list the values behind
 * the calculation, split into those the user can change and those worked out for today.
 */
import type * as english from '../en/smart-attributes';
import type { TextsOf } from '../languages';

export const smartAttributes: TextsOf<'it', typeof english.smartAttributes> = {
  'smart-attributes.choose': 'Scegli quello più simile.',
  'zone.advanced-zone-settings': 'Avanzate',
  'zone.advanced-warning': 'Cambialo solo se l’hai misurato: l’irrigazione intelligente ci fa affidamento.',
  'reset-to-default?': 'Tornare al valore abituale?',
  or: 'o',

  'smart-attributes.soil-type.what-soil-type?': '%1$s: che terreno c’è?',
  'zone.basic-intake-rate': 'Assorbe',
  'zone.basic-intake-rate.explanation':
    'Quanta acqua penetra in un’ora. Quella che arriva più in fretta scorre via.',

  'smart-attributes.plant-type.what-plant-type?': '%1$s: cosa ci cresce?',
  'zone.plant-type.root-zone-depth': 'Profondità radici',
  'zone.plant-type.root-zone-depth.explanation':
    'Fin dove arriva la maggior parte delle radici. Quelle più profonde trovano più acqua, e così dura di più.',

  'smart-attributes.sprinkler-type.what-sprinkler-type?': '%1$s: con cosa si irriga?',
  'application-rate': 'Acqua all’ora',
  'application-rate.explanation':
    'L’altezza che avrebbe l’acqua dopo un’ora se non ne penetrasse niente. Te lo dicono alcuni bicchieri sul prato.',
  'catch-cup-test': 'Misura con i bicchieri',
  'smart-attributes.sprinkler-type.change-type': 'Cambiare l’irrigatore?',
  'smart-attributes.sprinkler-shape.change-sprinkler-type?':
    'L’area che hai disegnato vale solo per l’irrigatore di prima. Puoi disegnarne una nuova.',
  'smart-attributes.sprinkler-type.change-anyway': 'Cambia',

  'smart-attributes.sunlight.how-much-sun?': '%1$s: quanto sole prende?',
  'zone.sunlight.direct-sunlight': 'Sole diretto',
  'zone.sunlight.explanation':
    'In una giornata estiva senza nuvole. Le piante all’ombra hanno bisogno di meno acqua.',

  'smart-attributes.how-much': 'Quanta pioggia ci arriva?',
  'amount-of-rainfull': 'Pioggia che conta',
  'amount-of-rainfull.explanation': 'La parte di pioggia che raggiunge il terreno e penetra.',

  'smart-attributes.soil-type.what-slope-type?': '%1$s: il terreno è in piano?',
  'zone.slope.average-grade': 'Pendenza',
  'zone.slope.explanation': 'Al 10% sali di un passo ogni dieci.',

  'smart-attributes.adjust-sprinkler-head-distance': 'Fin dove arriva l’acqua?',
  'smart-attributes.adjust-sprinkler-head-area': 'Quale area irriga un irrigatore?',
  'smart-attributes.adjust-spray-head-angle': 'Fin dove arriva e di quanto gira?',
  'smart-attributes.sprinkler-shape.how-to':
    'Il punto è uno dei tuoi irrigatori. Trascina finché l’area gialla è grande come quella che irriga.',
  'smart-attributes.sprinkler-shape.not-drip':
    'L’irrigazione a goccia bagna proprio dove si trova. Non c’è niente da disegnare.',
  'smart-attributes.sprinkler-shape.arc': '%1$s, %2$s°',
  'smart-attributes.sprinkler-shape.circle': '%1$s tutto intorno',
  'smart-attributes.sprinkler-shape.rectangle': '%1$s × %2$s',
  'width-abbrv': 'Larghezza',
  'height-abbrv': 'Lunghezza',
  'radius-abbrv': 'Gittata',
  'angle-abbrv': 'Angolo',

  'smart-attributes.head-count.what-head-count?': '%1$s: quanti irrigatori ci sono?',
  'smart-attributes.head-count.how-to-test': 'Non lo sai? Apri l’acqua per 2 minuti e contali.',
  'smart-attributes.head-count.typed-head-count': '%1$s: %2$s',

  'smart-attributes': 'Terreno, piante, sole',
  'smart-attributes.smart-description':
    'Irriga quando il terreno ne ha bisogno. Più dici di questa zona, più è precisa.',
  'smart-attributes.not-told': 'Non ancora indicato',
  'soil-type': 'Terreno',
  'plant-type': 'Piante',
  'sprinkler-type': 'Irrigatore',
  'smart-attributes.sprinkler-shape': 'Area irrigata',
  'smart-attributes.sprinkler-shape.none': 'Non ancora disegnata',
  sunlight: 'Sole',
  rainfall: 'Pioggia',
  slope: 'Pendenza',
  'head-count': 'Numero di irrigatori',
  'head-count.none': 'Non ancora contati',
  'catch-cups': 'Prova dei bicchieri',
  'catch-cups.none': 'Ancora nessun bicchiere misurato',
  'zone.cups.one-cup': '1 bicchiere misurato',
  'zone.cups.configured-cup': '%1$s bicchieri misurati',
  'schedule-adjustments': 'Regolazioni',
  'schedule-adjustments.detail': 'Per quanto e ogni quanto irriga',
  'zone.advanced-details': 'Tutti i valori',
  'zone.advanced-details.detail': 'Con cosa calcola l’irrigazione intelligente',
  'drought-settings': 'Siccità',

  'smart-attributes.adjustment.make-adjustments':
    'Questo deriva da quello che hai detto della zona. Se riceve troppa o poca acqua, regolalo.',
  'smart-attributes.days-between-watering': 'Giorni tra le irrigazioni',
  'smart-attributes.schedule-adjustments.no-watering': 'Pausa',
  'estimated-runtime': 'Durata',
  'smart-attributes.schedule-adjustments.each-watering': 'Ogni irrigazione',
  'smart-attributes.schedule-adjustments.runtime-minutes': '%1$s\u00A0min',
  'estimated-cycles': 'Passaggi',
  'estimated-cycles.explanation': 'Così l’acqua penetra prima che ne arrivi altra',
  'smart-attributes.schedule-adjustments.estimated-cycles': '%1$s',

  'adjust-run-time': 'Irriga più o meno a lungo',
  'zone.watering-duration': 'Per quanto irriga?',
  'smart-attributes.efficiency': 'Acqua che arriva',
  'smart-attributes.efficiency.explanation':
    'Il vento e gli irrigatori poco uniformi ne tolgono una parte alle radici. Meno ne arriva, più a lungo si irriga.',
  'smart-attributes.all-water-arrives': 'Tutta l’acqua arriva già.',
  'smart-attributes.longer': 'Più a lungo',
  'smart-attributes.shorter': 'Meno a lungo',
  'smart-attributes.running-time-not-accurate.title': 'Questa durata non può essere giusta',
  'smart-attributes.running-time-not-accurate.content':
    'Controlla prima il terreno, le piante e l’irrigatore della zona. La durata dipende da loro.',

  'adjust-interval-days': 'Irriga più o meno spesso',
  'smart-attributes.interval-adjustment': 'Quanto può seccarsi il terreno?',
  'smart-attributes.max-allowable-depletion': 'Le piante possono usare',
  'smart-attributes.max-allowable-depletion.explanation':
    'La parte della loro acqua che è finita quando arriva l’irrigazione successiva. Se è di più, le irrigazioni sono più lunghe ma meno frequenti.',
  'smart-attributes.more-often': 'Più spesso',
  'smart-attributes.less-often': 'Meno spesso',

  'zone.drought.select-drought-level': 'Risparmiare acqua in caso di siccità?',
  'zone.drought.check-drought': 'Guarda quanto è secco dalle tue parti',
  'zone.drought.area-drought-level': 'Siccità dalle tue parti',
  'zone.drought.drought-factor': 'La zona riceve',
  'zone.drought.explanation': 'La parte della solita acqua che la zona riceve finché non lo cambi di nuovo.',

  'smart-attributes.advanced-details.calculated-metrics':
    'Questi sono i valori su cui si basa l’irrigazione di “%1$s”. Derivano dalle tue risposte; non c’è bisogno di toccarli.',
  'smart-attributes.advanced.editable': 'Cosa puoi cambiare',
  'smart-attributes.advanced.computed': 'Cosa ne deriva oggi',
  'smart-attributes.advanced.in-percent': '%1$s (%%)',
  'smart-attributes.reset-to-defaults': 'Torna ai valori abituali',
  'smart-attributes.advanced.reset-all-editable':
    'Tutti i valori tornano com’erano all’inizio. Quelli inseriti da te vanno persi.',
  'smart-attributes.advanced.application-rate': 'Acqua dagli irrigatori',
  'smart-attributes.advanced.application-rate.explanation': 'L’altezza che avrebbe dopo un’ora',
  'smart-attributes.advanced.efficiency': 'Acqua che arriva',
  'smart-attributes.advanced.efficiency.explanation':
    'Il resto si perde per il vento e gli irrigatori poco uniformi',
  'smart-attributes.advanced.infiltration-rate': 'Acqua che penetra',
  'smart-attributes.advanced.infiltration-rate.explanation': 'Quella che arriva più in fretta scorre via',
  'smart-attributes.advanced.root-zone': 'Profondità delle radici',
  'smart-attributes.advanced.root-zone.explanation': 'Le radici più profonde trovano più acqua',
  'smart-attributes.advanced.plant-factor': 'Sete delle piante',
  'smart-attributes.advanced.plant-factor.explanation': 'Rispetto a un prato mai asciutto',
  'smart-attributes.advanced.microflimate-factor': 'Sole e calore',
  'smart-attributes.advanced.microflimate-factor.explanation': 'Rispetto a un posto in pieno sole',
  'smart-attributes.advanced.rainfall-efficiency': 'Pioggia che conta',
  'smart-attributes.advanced.rainfall-efficiency.explanation': 'La parte che raggiunge il terreno e penetra',
  'smart-attributes.advanced.max-allowable-depletion': 'Acqua che le piante possono usare',
  'smart-attributes.advanced.max-allowable-depletion.explanation': 'Poi tocca all’irrigazione successiva',
  'smart-attributes.advanced.field-capacity': 'Acqua nel terreno pieno',
  'smart-attributes.advanced.field-capacity.explanation':
    'Sul volume, un giorno dopo una forte pioggia (capacità di campo)',
  'smart-attributes.advanced.permanent-wilting-point': 'Acqua nel terreno secco',
  'smart-attributes.advanced.permanent-wilting-point.explanation':
    'Sul volume, quando le piante appassiscono per sempre (punto di appassimento)',
  'smart-attributes.advanced.standard-runtime': 'Durata',
  'smart-attributes.advanced.standard-runtime.explanation':
    'Finché le piante hanno tutta l’acqua che possono raggiungere',
  'smart-attributes.advanced.et-o': 'Evapora\u00ADzione',
  'smart-attributes.advanced.et-o.explanation': 'Quanto perde oggi un prato al sole (ETo)',
  'smart-attributes.advanced.et-c': 'Acqua usata dalle tue piante',
  'smart-attributes.advanced.et-c.explanation': 'Quanto perde oggi questa zona (ETc)',
  'smart-attributes.advanced.current-water-level': 'Acqua nel terreno',
  'smart-attributes.advanced.current-water-level.explanation': 'Fin dove arrivano le radici',
};
