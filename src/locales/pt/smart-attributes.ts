/*
 * Words the smart watering settings of a zone, where answers about soil, plants, sprinklers, sun,
 * rain and slope lead to a run time and an interval. The first part asks these questions and
 * explains the value behind each answer. The next lets the user correct the result, through
 * efficiency for the run time and allowed depletion for the interval, or cut water in a drought.
 * The last part lists the numbers in detail, split into those the user can change and those that
 * follow from them. Several quantities are worded in both the simple and the detailed part, so
 * their wording should change together.
 */
import type * as english from '../en/smart-attributes';
import type { TextsOf } from '../languages';

/**
 * The explanations fix the direction of a change: less water arriving means longer runs, and a
 * higher allowed depletion means longer but fewer waterings. Cycles split a run because water
 * falling faster than the soil absorbs runs off: at 20 mm an hour on soil that takes 10, half
 * would be lost. In 'in-percent' the argument is a label and %% a literal sign, so 'Inclinação'
 * gives 'Inclinação (%)'. The arc text takes reach, then angle: '4 m' and 90 give '4 m, 90°'. ETo
 * is the loss of a sunny lawn and ETc that of this zone, so the two explanations can't be
 * exchanged.
 */
export const smartAttributes: TextsOf<'pt', typeof english.smartAttributes> = {
  'smart-attributes.choose': 'Escolha o que mais se parece.',
  'zone.advanced-zone-settings': 'Avançado',
  'zone.advanced-warning': 'Mude isto só se você mediu: a rega inteligente confia neste valor.',
  'reset-to-default?': 'Voltar ao valor usual?',
  or: 'ou',

  'smart-attributes.soil-type.what-soil-type?': '%1$s: que solo há ali?',
  'zone.basic-intake-rate': 'Absorve',
  'zone.basic-intake-rate.explanation': 'Quanta água penetra em uma hora. O que cai mais depressa escorre.',

  'smart-attributes.plant-type.what-plant-type?': '%1$s: o que cresce ali?',
  'zone.plant-type.root-zone-depth': 'Alcance das raízes',
  'zone.plant-type.root-zone-depth.explanation':
    'Até onde chega a maior parte das raízes. Raízes mais fundas encontram mais água, e ela dura mais.',

  'smart-attributes.sprinkler-type.what-sprinkler-type?': '%1$s: o que faz a rega?',
  'application-rate': 'Água por hora',
  'application-rate.explanation':
    'A altura que a água teria depois de uma hora se nada penetrasse. Alguns copos no gramado mostram isso.',
  'catch-cup-test': 'Medir com copos',
  'smart-attributes.sprinkler-type.change-type': 'Trocar o aspersor?',
  'smart-attributes.sprinkler-shape.change-sprinkler-type?':
    'A área que você desenhou só vale para o aspersor anterior. Você pode desenhar uma nova.',
  'smart-attributes.sprinkler-type.change-anyway': 'Trocar',

  'smart-attributes.sunlight.how-much-sun?': '%1$s: quanto sol bate ali?',
  'zone.sunlight.direct-sunlight': 'Sol direto',
  'zone.sunlight.explanation': 'Em um dia claro de verão. Plantas na sombra precisam de menos água.',

  'smart-attributes.how-much': 'Quanta chuva chega lá?',
  'amount-of-rainfull': 'Chuva que conta',
  'amount-of-rainfull.explanation': 'A parte da chuva que chega ao chão e penetra.',

  'smart-attributes.soil-type.what-slope-type?': '%1$s: o terreno é plano?',
  'zone.slope.average-grade': 'Inclinação',
  'zone.slope.explanation': 'Com 10%, você sobe um passo a cada dez.',

  'smart-attributes.adjust-sprinkler-head-distance': 'Até onde a água chega?',
  'smart-attributes.adjust-sprinkler-head-area': 'Que área um aspersor rega?',
  'smart-attributes.adjust-spray-head-angle': 'Até onde ele alcança e quanto ele gira?',
  'smart-attributes.sprinkler-shape.how-to':
    'O ponto é um dos seus aspersores. Deslize até a área amarela ficar do tamanho do que ele rega.',
  'smart-attributes.sprinkler-shape.not-drip': 'O gotejamento rega bem onde está. Não há nada para desenhar.',
  'smart-attributes.sprinkler-shape.arc': '%1$s, %2$s°',
  'smart-attributes.sprinkler-shape.circle': '%1$s em volta',
  'smart-attributes.sprinkler-shape.rectangle': '%1$s × %2$s',
  'width-abbrv': 'Largura',
  'height-abbrv': 'Comprimento',
  'radius-abbrv': 'Alcance',
  'angle-abbrv': 'Ângulo',

  'smart-attributes.head-count.what-head-count?': '%1$s: quantos aspersores há ali?',
  'smart-attributes.head-count.how-to-test': 'Não sabe? Abra a água por 2 minutos e conte.',
  'smart-attributes.head-count.typed-head-count': '%1$s: %2$s',

  'smart-attributes': 'Solo, plantas, sol',
  'smart-attributes.smart-description':
    'Rega quando o solo precisa. Quanto mais você contar sobre esta zona, mais ela acerta.',
  'smart-attributes.not-told': 'Ainda não informado',
  'soil-type': 'Solo',
  'plant-type': 'Plantas',
  'sprinkler-type': 'Aspersor',
  'smart-attributes.sprinkler-shape': 'Área regada',
  'smart-attributes.sprinkler-shape.none': 'Ainda não desenhada',
  sunlight: 'Sol',
  rainfall: 'Chuva',
  slope: 'Inclinação',
  'head-count': 'Número de aspersores',
  'head-count.none': 'Ainda não contados',
  'catch-cups': 'Teste dos copos',
  'catch-cups.none': 'Nenhum copo medido ainda',
  'zone.cups.one-cup': '1 copo medido',
  'zone.cups.configured-cup': '%1$s copos medidos',
  'schedule-adjustments': 'Ajustes',
  'schedule-adjustments.detail': 'Por quanto tempo e com que frequência rega',
  'zone.advanced-details': 'Todos os números',
  'zone.advanced-details.detail': 'Com o que a rega inteligente calcula',
  'drought-settings': 'Seca',

  'smart-attributes.adjustment.make-adjustments':
    'Isto resulta do que você contou sobre a zona. Se ela receber água demais ou de menos, ajuste.',
  'smart-attributes.days-between-watering': 'Dias entre as regas',
  'smart-attributes.schedule-adjustments.no-watering': 'Sem água',
  'estimated-runtime': 'Duração',
  'smart-attributes.schedule-adjustments.each-watering': 'Cada rega',
  'smart-attributes.schedule-adjustments.runtime-minutes': '%1$s\u00A0min',
  'estimated-cycles': 'Etapas',
  'estimated-cycles.explanation': 'Para a água penetrar antes de vir mais',
  'smart-attributes.schedule-adjustments.estimated-cycles': '%1$s',

  'adjust-run-time': 'Regar por mais ou menos tempo',
  'zone.watering-duration': 'Por quanto tempo ela rega?',
  'smart-attributes.efficiency': 'Água que chega',
  'smart-attributes.efficiency.explanation':
    'O vento e os aspersores desiguais tiram parte dela das raízes. Quanto menos chega, mais tempo ela rega.',
  'smart-attributes.all-water-arrives': 'Toda a água já chega.',
  'smart-attributes.longer': 'Mais tempo',
  'smart-attributes.shorter': 'Menos tempo',
  'smart-attributes.running-time-not-accurate.title': 'Esta duração não pode estar certa',
  'smart-attributes.running-time-not-accurate.content':
    'Confira primeiro o solo, as plantas e o aspersor da zona. A duração depende deles.',

  'adjust-interval-days': 'Regar com mais ou menos frequência',
  'smart-attributes.interval-adjustment': 'Quanto o solo pode secar?',
  'smart-attributes.max-allowable-depletion': 'As plantas podem usar',
  'smart-attributes.max-allowable-depletion.explanation':
    'A parte da água delas que já se foi quando vem a próxima rega. Quanto mais, mais longas as regas, mas em menor número.',
  'smart-attributes.more-often': 'Mais vezes',
  'smart-attributes.less-often': 'Menos vezes',

  'zone.drought.select-drought-level': 'Economizar água em uma seca?',
  'zone.drought.check-drought': 'Veja como está a seca na sua região',
  'zone.drought.area-drought-level': 'Seca na sua região',
  'zone.drought.drought-factor': 'A zona recebe',
  'zone.drought.explanation': 'A parte da água usual que a zona recebe até você mudar isto de novo.',

  'smart-attributes.advanced-details.calculated-metrics':
    'Estes são os números por trás da rega de “%1$s”. Eles resultam das suas respostas; você não precisa mexer neles.',
  'smart-attributes.advanced.editable': 'O que você pode mudar',
  'smart-attributes.advanced.computed': 'O que resulta disso hoje',
  'smart-attributes.advanced.in-percent': '%1$s (%%)',
  'smart-attributes.reset-to-defaults': 'Voltar aos números usuais',
  'smart-attributes.advanced.reset-all-editable':
    'Todos os números voltam aos valores do começo. Os que você digitou se perdem.',
  'smart-attributes.advanced.application-rate': 'Água dos aspersores',
  'smart-attributes.advanced.application-rate.explanation': 'A altura que teria depois de uma hora',
  'smart-attributes.advanced.efficiency': 'Água que chega',
  'smart-attributes.advanced.efficiency.explanation': 'O resto se perde com o vento e aspersores desiguais',
  'smart-attributes.advanced.infiltration-rate': 'Água que penetra',
  'smart-attributes.advanced.infiltration-rate.explanation': 'O que cai mais depressa escorre',
  'smart-attributes.advanced.root-zone': 'Profundidade das raízes',
  'smart-attributes.advanced.root-zone.explanation': 'Raízes mais fundas encontram mais água',
  'smart-attributes.advanced.plant-factor': 'Sede das plantas',
  'smart-attributes.advanced.plant-factor.explanation': 'Comparada com um gramado que nunca seca',
  'smart-attributes.advanced.microflimate-factor': 'Sol e calor',
  'smart-attributes.advanced.microflimate-factor.explanation': 'Comparados com um lugar em pleno sol',
  'smart-attributes.advanced.rainfall-efficiency': 'Chuva que conta',
  'smart-attributes.advanced.rainfall-efficiency.explanation': 'A parte que chega ao chão e penetra',
  'smart-attributes.advanced.max-allowable-depletion': 'Água que as plantas podem usar',
  'smart-attributes.advanced.max-allowable-depletion.explanation': 'Depois disso, é hora da próxima rega',
  'smart-attributes.advanced.field-capacity': 'Água no solo cheio',
  'smart-attributes.advanced.field-capacity.explanation':
    'Do volume dele, um dia depois de chuva forte (capacidade de campo)',
  'smart-attributes.advanced.permanent-wilting-point': 'Água no solo seco',
  'smart-attributes.advanced.permanent-wilting-point.explanation':
    'Do volume dele, quando as plantas murcham de vez (ponto de murcha)',
  'smart-attributes.advanced.standard-runtime': 'Duração',
  'smart-attributes.advanced.standard-runtime.explanation':
    'Até as plantas terem toda a água que podem alcançar',
  'smart-attributes.advanced.et-o': 'Evaporação',
  'smart-attributes.advanced.et-o.explanation': 'O que um gramado ao sol perde hoje (ETo)',
  'smart-attributes.advanced.et-c': 'Água que suas plantas usam',
  'smart-attributes.advanced.et-c.explanation': 'O que esta zona perde hoje (ETc)',
  'smart-attributes.advanced.current-water-level': 'Água no solo',
  'smart-attributes.advanced.current-water-level.explanation': 'Até onde chegam as raízes',
};
