/*
 * Supplies the Polish wording for describing a zone (soil, plants, sprinkler, sun, rain, slope,
 * sprinkler count), for adjusting its watering and for the list of advanced values. It is one flat
 * constant with no logic: a text is found by its key, and the numbered placeholders stand for
 * values that are put in later. Both imports are type-only and vanish when compiled, so the
 * English object shapes this one during type checking without being loaded from here. A key is
 * therefore a shared name, spelling included, while the Polish text beside it can be reworded
 * freely.
 */
import type * as english from '../en/smart-attributes';
import type { TextsOf } from '../languages';

/**
 * Placeholders go by number, not position: '%2$s × %1$s' puts the second value first, and '%1$s
 * (%%)' turns "Nachylenie" into "Nachylenie (%)". The bracketed cup forms follow the order of
 * oneFewAndMany in plurals.ts: 3 gives form 1, "3 kubki"; 5 and 12 give form 2, "5 kubków"; 22
 * gives "22 kubki". Swapping the forms would break the grammar without a type error. Questions
 * start with '%1$s:' so that a zone name can stay in its basic form; inside a Polish sentence it
 * would often need a case ending. The degree sign and "min" belong to the text, so those values
 * arrive bare.
 */
export const smartAttributes: TextsOf<'pl', typeof english.smartAttributes> = {
  'smart-attributes.choose': 'Wybierz to, co pasuje najlepiej.',
  'zone.advanced-zone-settings': 'Zaawansowane',
  'zone.advanced-warning': 'Zmień to tylko na podstawie pomiaru: inteligentne podlewanie na tym polega.',
  'reset-to-default?': 'Przywrócić zwykłą wartość?',
  or: 'lub',

  'smart-attributes.soil-type.what-soil-type?': '%1$s: jaka jest tam gleba?',
  'zone.basic-intake-rate': 'Wchłania',
  'zone.basic-intake-rate.explanation': 'Ile wody wsiąka w ciągu godziny. To, co spada szybciej, spływa.',

  'smart-attributes.plant-type.what-plant-type?': '%1$s: co tam rośnie?',
  'zone.plant-type.root-zone-depth': 'Korzenie sięgają',
  'zone.plant-type.root-zone-depth.explanation':
    'Jak głęboko jest większość korzeni. Głębsze korzenie znajdują więcej wody, więc starcza ona na dłużej.',

  'smart-attributes.sprinkler-type.what-sprinkler-type?': '%1$s: co tam podlewa?',
  'application-rate': 'Woda na godzinę',
  'application-rate.explanation':
    'Jak wysoko stałaby woda po godzinie, gdyby nic nie wsiąkło. Pokaże to kilka kubków na trawniku.',
  'catch-cup-test': 'Zmierz kubkami',
  'smart-attributes.sprinkler-type.change-type': 'Zmienić zraszacz?',
  'smart-attributes.sprinkler-shape.change-sprinkler-type?':
    'Narysowany obszar pasuje tylko do dotychczasowego zraszacza. Możesz narysować nowy.',
  'smart-attributes.sprinkler-type.change-anyway': 'Zmień',

  'smart-attributes.sunlight.how-much-sun?': '%1$s: ile jest tam słońca?',
  'zone.sunlight.direct-sunlight': 'Pełne słońce',
  'zone.sunlight.explanation': 'W pogodny letni dzień. Rośliny w cieniu potrzebują mniej wody.',

  'smart-attributes.how-much': 'Ile deszczu tam dociera?',
  'amount-of-rainfull': 'Deszcz, który się liczy',
  'amount-of-rainfull.explanation': 'Część deszczu, która dociera do ziemi i wsiąka.',

  'smart-attributes.soil-type.what-slope-type?': '%1$s: czy jest tam płasko?',
  'zone.slope.average-grade': 'Nachylenie',
  'zone.slope.explanation': 'Przy 10% na każde dziesięć kroków wchodzisz o jeden krok wyżej.',

  'smart-attributes.adjust-sprinkler-head-distance': 'Jak daleko sięga woda?',
  'smart-attributes.adjust-sprinkler-head-area': 'Jaki obszar podlewa jeden zraszacz?',
  'smart-attributes.adjust-spray-head-angle': 'Jak daleko i szeroko podlewa zraszacz?',
  'smart-attributes.sprinkler-shape.how-to':
    'Kropka to jeden ze zraszaczy. Przesuwaj, aż żółty obszar będzie taki jak ten, który on podlewa.',
  'smart-attributes.sprinkler-shape.not-drip':
    'Linie kroplujące podlewają dokładnie tam, gdzie leżą. Nie ma tu czego rysować.',
  'smart-attributes.sprinkler-shape.arc': '%1$s, %2$s°',
  'smart-attributes.sprinkler-shape.circle': '%1$s dookoła',
  'smart-attributes.sprinkler-shape.rectangle': '%1$s × %2$s',
  'width-abbrv': 'Szerokość',
  'height-abbrv': 'Długość',
  'radius-abbrv': 'Zasięg',
  'angle-abbrv': 'Kąt',

  'smart-attributes.head-count.what-head-count?': '%1$s: ile jest tam zraszaczy?',
  'smart-attributes.head-count.how-to-test': 'Nie masz pewności? Odkręć wodę na 2 minuty i policz je.',
  'smart-attributes.head-count.typed-head-count': '%2$s × %1$s',

  'smart-attributes': 'Gleba, rośliny, słońce',
  'smart-attributes.smart-description':
    'Podlewa, gdy gleba tego potrzebuje. Im więcej podasz o tej strefie, tym lepiej.',
  'smart-attributes.not-told': 'Jeszcze nie podano',
  'soil-type': 'Gleba',
  'plant-type': 'Rośliny',
  'sprinkler-type': 'Zraszacz',
  'smart-attributes.sprinkler-shape': 'Podlewany obszar',
  'smart-attributes.sprinkler-shape.none': 'Jeszcze nienarysowany',
  sunlight: 'Słońce',
  rainfall: 'Deszcz',
  slope: 'Nachylenie',
  'head-count': 'Liczba zraszaczy',
  'head-count.none': 'Jeszcze niepoliczone',
  'catch-cups': 'Test kubków',
  'catch-cups.none': 'Nie ma jeszcze pomiaru',
  'zone.cups.one-cup': 'Zmierzono 1 kubek',
  'zone.cups.configured-cup': 'Zmierzono %1$s %1$[kubek|kubki|kubków]',
  'schedule-adjustments': 'Dostosowanie',
  'schedule-adjustments.detail': 'Jak długo i jak często podlewać',
  'zone.advanced-details': 'Wszystkie wartości',
  'zone.advanced-details.detail': 'Na czym opiera się inteligentne podlewanie',
  'drought-settings': 'Susza',

  'smart-attributes.adjustment.make-adjustments':
    'To wynika z danych o strefie. Jeśli dostaje za dużo lub za mało wody, dostosuj to.',
  'smart-attributes.days-between-watering': 'Dni między podlewaniami',
  'smart-attributes.schedule-adjustments.no-watering': 'Bez wody',
  'estimated-runtime': 'Czas podlewania',
  'smart-attributes.schedule-adjustments.each-watering': 'Każde podlewanie',
  'smart-attributes.schedule-adjustments.runtime-minutes': '%1$s min',
  'estimated-cycles': 'Etapy',
  'estimated-cycles.explanation': 'By woda wsiąkła, zanim popłynie kolejna',
  'smart-attributes.schedule-adjustments.estimated-cycles': '%1$s',

  'adjust-run-time': 'Podlewaj dłużej lub krócej',
  'zone.watering-duration': 'Jak długo podlewać?',
  'smart-attributes.efficiency': 'Woda, która dociera',
  'smart-attributes.efficiency.explanation':
    'Przez wiatr i nierówne zraszacze część wody nie trafia do korzeni. Im mniej dociera, tym dłużej trwa podlewanie.',
  'smart-attributes.all-water-arrives': 'Cała woda już dociera.',
  'smart-attributes.longer': 'Dłużej',
  'smart-attributes.shorter': 'Krócej',
  'smart-attributes.running-time-not-accurate.title': 'Ten czas nie może być prawidłowy',
  'smart-attributes.running-time-not-accurate.content':
    'Najpierw sprawdź glebę, rośliny i zraszacz w tej strefie. Z nich wynika czas podlewania.',

  'adjust-interval-days': 'Podlewaj częściej lub rzadziej',
  'smart-attributes.interval-adjustment': 'Jak bardzo gleba może wyschnąć?',
  'smart-attributes.max-allowable-depletion': 'Rośliny mogą zużyć',
  'smart-attributes.max-allowable-depletion.explanation':
    'Część wody, której nie ma już w chwili następnego podlewania. Więcej oznacza dłuższe podlewania, ale rzadsze.',
  'smart-attributes.more-often': 'Częściej',
  'smart-attributes.less-often': 'Rzadziej',

  'zone.drought.select-drought-level': 'Oszczędzać wodę w czasie suszy?',
  'zone.drought.check-drought': 'Sprawdź suszę w swojej okolicy',
  'zone.drought.area-drought-level': 'Susza w okolicy',
  'zone.drought.drought-factor': 'Strefa dostaje',
  'zone.drought.explanation': 'Część zwykłej ilości wody, którą strefa dostaje, dopóki tego nie zmienisz.',

  'smart-attributes.advanced-details.calculated-metrics':
    'Na tych wartościach opiera się podlewanie „%1$s”. Wynikają z twoich odpowiedzi; nie musisz ich ruszać.',
  'smart-attributes.advanced.editable': 'Co możesz zmienić',
  'smart-attributes.advanced.computed': 'Co z tego wynika dzisiaj',
  'smart-attributes.advanced.in-percent': '%1$s (%%)',
  'smart-attributes.reset-to-defaults': 'Przywróć zwykłe wartości',
  'smart-attributes.advanced.reset-all-editable':
    'Wszystkie wartości będą takie jak na początku. Te, które były wpisane ręcznie, przepadną.',
  'smart-attributes.advanced.application-rate': 'Woda ze zraszaczy',
  'smart-attributes.advanced.application-rate.explanation': 'Jak wysoko stałaby po godzinie',
  'smart-attributes.advanced.efficiency': 'Woda, która dociera',
  'smart-attributes.advanced.efficiency.explanation': 'Resztę zabierają wiatr i nierówne zraszacze',
  'smart-attributes.advanced.infiltration-rate': 'Woda, która wsiąka',
  'smart-attributes.advanced.infiltration-rate.explanation': 'To, co spada szybciej, spływa',
  'smart-attributes.advanced.root-zone': 'Głębokość korzeni',
  'smart-attributes.advanced.root-zone.explanation': 'Głębsze korzenie znajdują więcej wody',
  'smart-attributes.advanced.plant-factor': 'Pragnienie roślin',
  'smart-attributes.advanced.plant-factor.explanation':
    'W porównaniu z trawnikiem, który nigdy nie jest suchy',
  'smart-attributes.advanced.microflimate-factor': 'Słońce i upał',
  'smart-attributes.advanced.microflimate-factor.explanation': 'W porównaniu z miejscem w pełnym słońcu',
  'smart-attributes.advanced.rainfall-efficiency': 'Deszcz, który się liczy',
  'smart-attributes.advanced.rainfall-efficiency.explanation': 'Część, która dociera do ziemi i wsiąka',
  'smart-attributes.advanced.max-allowable-depletion': 'Woda, którą mogą zużyć rośliny',
  'smart-attributes.advanced.max-allowable-depletion.explanation': 'Potem pora na następne podlewanie',
  'smart-attributes.advanced.field-capacity': 'Woda w pełnej glebie',
  'smart-attributes.advanced.field-capacity.explanation':
    'Część objętości, dzień po ulewie (polowa pojemność wodna)',
  'smart-attributes.advanced.permanent-wilting-point': 'Woda w suchej glebie',
  'smart-attributes.advanced.permanent-wilting-point.explanation':
    'Część objętości, gdy rośliny trwale więdną (punkt więdnięcia)',
  'smart-attributes.advanced.standard-runtime': 'Czas podlewania',
  'smart-attributes.advanced.standard-runtime.explanation': 'Aż rośliny mają wszystko, czego mogą sięgnąć',
  'smart-attributes.advanced.et-o': 'Parowanie',
  'smart-attributes.advanced.et-o.explanation': 'Ile traci dzisiaj trawnik w słońcu (ETo)',
  'smart-attributes.advanced.et-c': 'Woda zużywana przez rośliny',
  'smart-attributes.advanced.et-c.explanation': 'Ile traci dzisiaj ta strefa (ETc)',
  'smart-attributes.advanced.current-water-level': 'Woda w glebie',
  'smart-attributes.advanced.current-water-level.explanation': 'Tak głęboko, jak sięgają korzenie',
};
