/*
 * Contains the Portuguese texts for setting up smart watering, where the user describes the garden
 * and the system decides when to water. One set of entries goes zone by zone, with counters, a
 * review and an offer to reuse the answers for other zones. The "jnv" set works the other way
 * round: first choose what occurs anywhere in the garden, then say which zones have each of those
 * things, and last fill in zones left without an answer. Soil, plants, sprinklers, sun, rain and
 * slope pass through all three of those stages.
 */
import type * as english from '../en/new-smart-watering';
import type { TextsOf } from '../languages';

export const newSmartWatering: TextsOf<'pt', typeof english.newSmartWatering> = {
  'onboarding.smart-setup.how-would-you-like-to-water?': 'Como você quer regar?',
  'onboarding.smart-setup.about-smart':
    'Rega quando o solo precisa. Conte como é o seu jardim, e ela faz o resto.',
  'onboarding.smart-setup.traditional': 'Seus próprios programas',
  'onboarding.smart-setup.about-traditional': 'Rega nos dias e horários que você escolher.',

  'onboarding.smart-setup.smart-selection': 'De quais zonas ela deve cuidar?',
  'onboarding.smart-setup.smart-description': 'Para as outras, você cria programas.',
  'onboarding.smart-setup.choose-zones': 'Escolha pelo menos uma zona',
  'onboarding.smart-setup.zone-count': 'Zona\u00A0%1$s de %2$s',
  'onboarding.smart-setup.question-count': 'Pergunta %1$s de %2$s',

  'zone-summary': 'Zona',
  'onboarding.smart-setup.review-changes-for-zone': '%1$s: está certo assim?',
  'onboarding.smart-setup.press-to-change': 'Toque no que quiser mudar.',
  'onboarding.smart-setup.smart-watering-enabled': 'Rega quando o solo precisa',
  'onboarding.smart-setup.others-alike': 'Usar também nas outras zonas',

  'onboarding.smart-setup.when-not': 'Há horários em que você não pode regar?',

  'onboarding.smart-setup.jnv.select-all':
    'Escolha tudo o que existe no seu jardim. Depois você diz em quais zonas.',
  'onboarding.smart-setup.jnv.soil-type.instruct-select-all-soil-types': 'Que solos você tem?',
  'onboarding.smart-setup.jnv.plant-type.instruct-select-all-plant-types': 'O que cresce no seu jardim?',
  'onboarding.smart-setup.jnv.sprinkler-type.instruct-select-all-sprinkler-types': 'Que aspersores você tem?',
  'onboarding.smart-setup.jnv.sunlight-type.instruct-select-all-sunlight-types':
    'Quanto sol bate no seu jardim?',
  'onboarding.smart-setup.jnv.rainfall-type.instruct-select-all-rainfall-types': 'Quanta chuva chega lá?',
  'onboarding.smart-setup.jnv.slope-type.instruct-select-all-slope-types': 'Seu jardim é plano?',

  'onboarding.smart-setup.jnv.soil-type.sandy': 'Quais zonas têm areia?',
  'onboarding.smart-setup.jnv.soil-type.sandy_loam': 'Quais zonas têm solo franco arenoso?',
  'onboarding.smart-setup.jnv.soil-type.loam': 'Quais zonas têm solo franco?',
  'onboarding.smart-setup.jnv.soil-type.clay_loam': 'Quais zonas têm solo franco argiloso?',
  'onboarding.smart-setup.jnv.soil-type.clay': 'Quais zonas têm argila?',
  'onboarding.smart-setup.jnv.soil-type.other': 'Quais zonas têm outro solo?',
  'onboarding.smart-setup.jnv.plant-type.cool_season_turf': 'Onde cresce grama de inverno?',
  'onboarding.smart-setup.jnv.plant-type.warm_season_turf': 'Onde cresce grama de verão?',
  'onboarding.smart-setup.jnv.plant-type.annual_flowers': 'Onde crescem flores anuais?',
  'onboarding.smart-setup.jnv.plant-type.trees': 'Onde crescem árvores?',
  'onboarding.smart-setup.jnv.plant-type.shrubs_perennials': 'Onde crescem arbustos e perenes?',
  'onboarding.smart-setup.jnv.plant-type.desert_plants': 'Onde crescem plantas do deserto?',
  'onboarding.smart-setup.jnv.sprinkler-type.spray': 'Quais zonas têm aspersores spray?',
  'onboarding.smart-setup.jnv.sprinkler-type.rotor': 'Quais zonas têm rotores?',
  'onboarding.smart-setup.jnv.sprinkler-type.drip': 'Quais zonas têm gotejamento?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_shady': 'Quais zonas ficam quase sempre na sombra?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_sunny': 'Quais zonas ficam quase sempre no sol?',
  'onboarding.smart-setup.jnv.rainfall-type.none-rain': 'Quais zonas não recebem chuva?',
  'onboarding.smart-setup.jnv.rainfall-type.some-rain': 'Quais zonas recebem um pouco da chuva?',
  'onboarding.smart-setup.jnv.rainfall-type.most-rain': 'Quais zonas recebem quase toda a chuva?',
  'onboarding.smart-setup.jnv.slope-type.flat': 'Quais zonas são quase planas?',
  'onboarding.smart-setup.jnv.slope-type.sloped': 'Quais zonas são inclinadas?',

  'onboarding.smart-setup.jnv.missing-soil-type-description': 'Que solo há nestas zonas?',
  'onboarding.smart-setup.jnv.missing-plant-type-description': 'O que cresce nestas zonas?',
  'onboarding.smart-setup.jnv.missing-sprinkler-type-description': 'O que rega estas zonas?',
  'onboarding.smart-setup.jnv.missing-sunlight-type-description': 'Quanto sol bate nestas zonas?',
  'onboarding.smart-setup.jnv.missing-rainfall-type-description': 'Quanta chuva estas zonas recebem?',
  'onboarding.smart-setup.jnv.missing-slope-type-description': 'Estas zonas são planas?',
  'onboarding.smart-setup.jnv.some-zones-are-missing-info':
    'Você pode continuar sem isso. Mas, se contar, a rega inteligente fica mais precisa.',
  'onboarding.smart-setup.jnv.choose-again': 'Escolher para elas',
  'onboarding.smart-setup.jnv.go-on-without': 'Continuar sem',
};
