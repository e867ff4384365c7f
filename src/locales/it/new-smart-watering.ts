/*
 * Provides the Italian wording for setting up smart watering: choosing between it and one's own
 * programs, picking zones, answering questions about them and checking the answers. The 'jnv'
 * texts ask in three rounds about the same six properties: soil, plants, sprinklers, sun, rain and
 * slope. The first round asks what the whole garden has, the second which zones have each chosen
 * kind, and the third covers zones still without an answer. A property or kind added to one round
 * therefore needs matching texts in the others.
 */
import type * as english from '../en/new-smart-watering';
import type { TextsOf } from '../languages';

export const newSmartWatering: TextsOf<'it', typeof english.newSmartWatering> = {
  'onboarding.smart-setup.how-would-you-like-to-water?': 'Come vuoi irrigare?',
  'onboarding.smart-setup.about-smart':
    'Irriga quando il terreno ne ha bisogno. Descrivi il tuo giardino, al resto pensa lei.',
  'onboarding.smart-setup.traditional': 'I tuoi programmi',
  'onboarding.smart-setup.about-traditional': 'Irriga nei giorni e alle ore che scegli tu.',

  'onboarding.smart-setup.smart-selection': 'Di quali zone deve occuparsi?',
  'onboarding.smart-setup.smart-description': 'Per le altre crei tu i programmi.',
  'onboarding.smart-setup.choose-zones': 'Scegli almeno una zona',
  'onboarding.smart-setup.zone-count': 'Zona\u00A0%1$s di %2$s',
  'onboarding.smart-setup.question-count': 'Domanda %1$s di %2$s',

  'zone-summary': 'Zona',
  'onboarding.smart-setup.review-changes-for-zone': '%1$s: è giusto così?',
  'onboarding.smart-setup.press-to-change': 'Premi quello che vuoi cambiare.',
  'onboarding.smart-setup.smart-watering-enabled': 'Irriga quando il terreno ne ha bisogno',
  'onboarding.smart-setup.others-alike': 'Usa anche per le altre zone',

  'onboarding.smart-setup.when-not': 'Ci sono orari in cui non puoi irrigare?',

  'onboarding.smart-setup.jnv.select-all':
    'Scegli tutto quello che c’è nel tuo giardino. Poi ci dici quali zone riguarda.',
  'onboarding.smart-setup.jnv.soil-type.instruct-select-all-soil-types': 'Che terreni hai?',
  'onboarding.smart-setup.jnv.plant-type.instruct-select-all-plant-types': 'Cosa cresce nel tuo giardino?',
  'onboarding.smart-setup.jnv.sprinkler-type.instruct-select-all-sprinkler-types': 'Che irrigatori hai?',
  'onboarding.smart-setup.jnv.sunlight-type.instruct-select-all-sunlight-types':
    'Quanto sole c’è nel tuo giardino?',
  'onboarding.smart-setup.jnv.rainfall-type.instruct-select-all-rainfall-types': 'Quanta pioggia ci arriva?',
  'onboarding.smart-setup.jnv.slope-type.instruct-select-all-slope-types': 'Il tuo giardino è in piano?',

  'onboarding.smart-setup.jnv.soil-type.sandy': 'Quali zone hanno sabbia?',
  'onboarding.smart-setup.jnv.soil-type.sandy_loam': 'Quali zone hanno terreno franco sabbioso?',
  'onboarding.smart-setup.jnv.soil-type.loam': 'Quali zone hanno terreno di medio impasto?',
  'onboarding.smart-setup.jnv.soil-type.clay_loam': 'Quali zone hanno terreno franco argilloso?',
  'onboarding.smart-setup.jnv.soil-type.clay': 'Quali zone hanno argilla?',
  'onboarding.smart-setup.jnv.soil-type.other': 'Quali zone hanno un altro terreno?',
  'onboarding.smart-setup.jnv.plant-type.cool_season_turf': 'Dove cresce il prato microtermo?',
  'onboarding.smart-setup.jnv.plant-type.warm_season_turf': 'Dove cresce il prato macrotermo?',
  'onboarding.smart-setup.jnv.plant-type.annual_flowers': 'Dove crescono i fiori annuali?',
  'onboarding.smart-setup.jnv.plant-type.trees': 'Dove crescono gli alberi?',
  'onboarding.smart-setup.jnv.plant-type.shrubs_perennials': 'Dove crescono arbusti e perenni?',
  'onboarding.smart-setup.jnv.plant-type.desert_plants': 'Dove crescono le piante grasse?',
  'onboarding.smart-setup.jnv.sprinkler-type.spray': 'Quali zone hanno irrigatori statici?',
  'onboarding.smart-setup.jnv.sprinkler-type.rotor': 'Quali zone hanno irrigatori dinamici?',
  'onboarding.smart-setup.jnv.sprinkler-type.drip': 'Quali zone sono irrigate a goccia?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_shady': 'Quali zone sono quasi sempre in ombra?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_sunny': 'Quali zone sono quasi sempre al sole?',
  'onboarding.smart-setup.jnv.rainfall-type.none-rain': 'Quali zone non ricevono pioggia?',
  'onboarding.smart-setup.jnv.rainfall-type.some-rain': 'Quali zone ricevono un po’ di pioggia?',
  'onboarding.smart-setup.jnv.rainfall-type.most-rain': 'Quali zone ricevono quasi tutta la pioggia?',
  'onboarding.smart-setup.jnv.slope-type.flat': 'Quali zone sono quasi in piano?',
  'onboarding.smart-setup.jnv.slope-type.sloped': 'Quali zone sono in pendenza?',

  'onboarding.smart-setup.jnv.missing-soil-type-description': 'Che terreno c’è in queste zone?',
  'onboarding.smart-setup.jnv.missing-plant-type-description': 'Cosa cresce in queste zone?',
  'onboarding.smart-setup.jnv.missing-sprinkler-type-description': 'Con cosa si irrigano queste zone?',
  'onboarding.smart-setup.jnv.missing-sunlight-type-description': 'Quanto sole prendono queste zone?',
  'onboarding.smart-setup.jnv.missing-rainfall-type-description': 'Quanta pioggia ricevono queste zone?',
  'onboarding.smart-setup.jnv.missing-slope-type-description': 'Queste zone sono in piano?',
  'onboarding.smart-setup.jnv.some-zones-are-missing-info':
    'Puoi anche continuare senza. Ma se lo dici, l’irrigazione intelligente è più precisa.',
  'onboarding.smart-setup.jnv.choose-again': 'Scegli per loro',
  'onboarding.smart-setup.jnv.go-on-without': 'Continua senza',
};
