/*
 * Words the Polish setup of smart watering, from the choice between it and self-made programs to a
 * review of each zone. Two paths share the table. One goes zone by zone and question by question,
 * with counters for both. The other, under the jnv keys, first asks what exists in the whole
 * garden, then which zones have each chosen kind, and last asks about zones still without an
 * answer. These three stages go through the same topics in the same order: soil, plants,
 * sprinklers, sunlight, rainfall and slope.
 */
import type * as english from '../en/new-smart-watering';
import type { TextsOf } from '../languages';

/**
 * Every kind has a full question of its own because Polish grammar rules out one template with a
 * name inserted: "rośnie" goes with the singular "trawa", "rosną" with the plural "drzewa". A new
 * kind therefore needs a complete sentence, and a new topic needs a text in each of the three
 * stages. Counters take position first and total second, so 2 and 6 give "Strefa 2 z 6". The
 * review title starts with the zone name and a colon, which leaves the name uninflected. Missing
 * answers may be skipped, and the text says so, whereas choosing zones requires at least one.
 */
export const newSmartWatering: TextsOf<'pl', typeof english.newSmartWatering> = {
  'onboarding.smart-setup.how-would-you-like-to-water?': 'Jak chcesz podlewać?',
  'onboarding.smart-setup.about-smart':
    'Podlewa, gdy gleba tego potrzebuje. Powiedz, jaki jest twój ogród, a reszta zrobi się sama.',
  'onboarding.smart-setup.traditional': 'Własne programy',
  'onboarding.smart-setup.about-traditional': 'Podlewanie w wybrane dni i o wybranych godzinach.',

  'onboarding.smart-setup.smart-selection': 'Którymi strefami ma się zająć?',
  'onboarding.smart-setup.smart-description': 'Dla pozostałych ułożysz programy.',
  'onboarding.smart-setup.choose-zones': 'Wybierz co najmniej jedną strefę',
  'onboarding.smart-setup.zone-count': 'Strefa %1$s z %2$s',
  'onboarding.smart-setup.question-count': 'Pytanie %1$s z %2$s',

  'zone-summary': 'Strefa',
  'onboarding.smart-setup.review-changes-for-zone': '%1$s: czy to się zgadza?',
  'onboarding.smart-setup.press-to-change': 'Naciśnij to, co chcesz zmienić.',
  'onboarding.smart-setup.smart-watering-enabled': 'Podlewa, gdy gleba tego potrzebuje',
  'onboarding.smart-setup.others-alike': 'Użyj też dla pozostałych stref',

  'onboarding.smart-setup.when-not': 'Czy są pory, gdy nie wolno podlewać?',

  'onboarding.smart-setup.jnv.select-all':
    'Wybierz wszystko, co jest w twoim ogrodzie. Potem podasz, co jest w której strefie.',
  'onboarding.smart-setup.jnv.soil-type.instruct-select-all-soil-types': 'Jakie masz gleby?',
  'onboarding.smart-setup.jnv.plant-type.instruct-select-all-plant-types': 'Co rośnie w twoim ogrodzie?',
  'onboarding.smart-setup.jnv.sprinkler-type.instruct-select-all-sprinkler-types': 'Jakie masz zraszacze?',
  'onboarding.smart-setup.jnv.sunlight-type.instruct-select-all-sunlight-types': 'Ile słońca ma twój ogród?',
  'onboarding.smart-setup.jnv.rainfall-type.instruct-select-all-rainfall-types': 'Ile deszczu tam dociera?',
  'onboarding.smart-setup.jnv.slope-type.instruct-select-all-slope-types': 'Czy twój ogród jest płaski?',

  'onboarding.smart-setup.jnv.soil-type.sandy': 'W których strefach jest piasek?',
  'onboarding.smart-setup.jnv.soil-type.sandy_loam': 'W których strefach jest glina piaszczysta?',
  'onboarding.smart-setup.jnv.soil-type.loam': 'W których strefach jest glina?',
  'onboarding.smart-setup.jnv.soil-type.clay_loam': 'W których strefach jest glina ilasta?',
  'onboarding.smart-setup.jnv.soil-type.clay': 'W których strefach jest ił?',
  'onboarding.smart-setup.jnv.soil-type.other': 'W których strefach jest inna gleba?',
  'onboarding.smart-setup.jnv.plant-type.cool_season_turf': 'Gdzie rośnie trawa chłodnolubna?',
  'onboarding.smart-setup.jnv.plant-type.warm_season_turf': 'Gdzie rośnie trawa ciepłolubna?',
  'onboarding.smart-setup.jnv.plant-type.annual_flowers': 'Gdzie rosną rośliny jednoroczne?',
  'onboarding.smart-setup.jnv.plant-type.trees': 'Gdzie rosną drzewa?',
  'onboarding.smart-setup.jnv.plant-type.shrubs_perennials': 'Gdzie rosną krzewy i byliny?',
  'onboarding.smart-setup.jnv.plant-type.desert_plants': 'Gdzie rosną rośliny pustynne?',
  'onboarding.smart-setup.jnv.sprinkler-type.spray': 'Które strefy mają zraszacze statyczne?',
  'onboarding.smart-setup.jnv.sprinkler-type.rotor': 'Które strefy mają zraszacze turbinowe?',
  'onboarding.smart-setup.jnv.sprinkler-type.drip': 'Które strefy mają linie kroplujące?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_shady': 'Które strefy są raczej w cieniu?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_sunny': 'Które strefy są raczej w słońcu?',
  'onboarding.smart-setup.jnv.rainfall-type.none-rain': 'Do których stref deszcz nie dociera?',
  'onboarding.smart-setup.jnv.rainfall-type.some-rain': 'Do których stref dociera trochę deszczu?',
  'onboarding.smart-setup.jnv.rainfall-type.most-rain': 'Do których stref dociera prawie cały deszcz?',
  'onboarding.smart-setup.jnv.slope-type.flat': 'Które strefy są raczej płaskie?',
  'onboarding.smart-setup.jnv.slope-type.sloped': 'Które strefy są pochyłe?',

  'onboarding.smart-setup.jnv.missing-soil-type-description': 'Jaka gleba jest w tych strefach?',
  'onboarding.smart-setup.jnv.missing-plant-type-description': 'Co rośnie w tych strefach?',
  'onboarding.smart-setup.jnv.missing-sprinkler-type-description': 'Co podlewa te strefy?',
  'onboarding.smart-setup.jnv.missing-sunlight-type-description': 'Ile słońca mają te strefy?',
  'onboarding.smart-setup.jnv.missing-rainfall-type-description': 'Ile deszczu dociera do tych stref?',
  'onboarding.smart-setup.jnv.missing-slope-type-description': 'Czy te strefy są płaskie?',
  'onboarding.smart-setup.jnv.some-zones-are-missing-info':
    'Możesz to pominąć. Z tymi danymi inteligentne podlewanie działa lepiej.',
  'onboarding.smart-setup.jnv.choose-again': 'Wybierz dla nich',
  'onboarding.smart-setup.jnv.go-on-without': 'Kontynuuj bez tego',
};
