/*
 * Holds the German wording for setting up watering that follows the soil: the choice between it
 * and the user's own programs, the picking of zones, the questions about the garden and the check
 * of a zone's answers. The object is plain data, so code that shows a text finds it by key and
 * fills in %1$s and %2$s itself. The questions come in two rounds, first what the garden has as a
 * whole, then which zones have it, with a further set for zones left without an answer. Both
 * imports are type-only and vanish on compiling, so loading this module doesn't load the English
 * texts.
 */
import type * as english from '../en/new-smart-watering';
import type { TextsOf } from '../languages';

export const newSmartWatering: TextsOf<'de', typeof english.newSmartWatering> = {
  'onboarding.smart-setup.how-would-you-like-to-water?': 'Wie möchtest du bewässern?',
  'onboarding.smart-setup.about-smart':
    'Gießt, wenn der Boden es braucht. Sag, wie dein Garten ist, den Rest macht sie selbst.',
  'onboarding.smart-setup.traditional': 'Eigene Programme',
  'onboarding.smart-setup.about-traditional': 'Gießen an den Tagen und zu den Zeiten, die du wählst.',

  'onboarding.smart-setup.smart-selection': 'Um welche Zonen soll sie sich kümmern?',
  'onboarding.smart-setup.smart-description': 'Für die anderen schreibst du Programme.',
  'onboarding.smart-setup.choose-zones': 'Wähle mindestens eine Zone',
  'onboarding.smart-setup.zone-count': 'Zone\u00A0%1$s von %2$s',
  'onboarding.smart-setup.question-count': 'Frage %1$s von %2$s',

  'zone-summary': 'Zone',
  'onboarding.smart-setup.review-changes-for-zone': '%1$s: Stimmt das so?',
  'onboarding.smart-setup.press-to-change': 'Tippe auf das, was du ändern möchtest.',
  'onboarding.smart-setup.smart-watering-enabled': 'Gießt, wenn der Boden es braucht',
  'onboarding.smart-setup.others-alike': 'Für die anderen Zonen übernehmen',

  'onboarding.smart-setup.when-not': 'Darfst du zu manchen Zeiten nicht gießen?',

  'onboarding.smart-setup.jnv.select-all':
    'Wähle alles, was es in deinem Garten gibt. Danach sagst du, welche Zone was hat.',
  'onboarding.smart-setup.jnv.soil-type.instruct-select-all-soil-types': 'Welche Böden hast du?',
  'onboarding.smart-setup.jnv.plant-type.instruct-select-all-plant-types': 'Was wächst in deinem Garten?',
  'onboarding.smart-setup.jnv.sprinkler-type.instruct-select-all-sprinkler-types': 'Welche Regner hast du?',
  'onboarding.smart-setup.jnv.sunlight-type.instruct-select-all-sunlight-types':
    'Wie sonnig ist dein Garten?',
  'onboarding.smart-setup.jnv.rainfall-type.instruct-select-all-rainfall-types':
    'Wie viel Regen kommt dort an?',
  'onboarding.smart-setup.jnv.slope-type.instruct-select-all-slope-types': 'Ist dein Garten eben?',

  'onboarding.smart-setup.jnv.soil-type.sandy': 'Welche Zonen haben Sand?',
  'onboarding.smart-setup.jnv.soil-type.sandy_loam': 'Welche Zonen haben sandigen Lehm?',
  'onboarding.smart-setup.jnv.soil-type.loam': 'Welche Zonen haben Lehm?',
  'onboarding.smart-setup.jnv.soil-type.clay_loam': 'Welche Zonen haben tonigen Lehm?',
  'onboarding.smart-setup.jnv.soil-type.clay': 'Welche Zonen haben Ton?',
  'onboarding.smart-setup.jnv.soil-type.other': 'Welche Zonen haben einen anderen Boden?',
  'onboarding.smart-setup.jnv.plant-type.cool_season_turf': 'Wo wächst Rasen?',
  'onboarding.smart-setup.jnv.plant-type.warm_season_turf': 'Wo wächst südlicher Rasen?',
  'onboarding.smart-setup.jnv.plant-type.annual_flowers': 'Wo wachsen einjährige Blumen?',
  'onboarding.smart-setup.jnv.plant-type.trees': 'Wo wachsen Bäume?',
  'onboarding.smart-setup.jnv.plant-type.shrubs_perennials': 'Wo wachsen Sträucher und Stauden?',
  'onboarding.smart-setup.jnv.plant-type.desert_plants': 'Wo wachsen Wüstenpflanzen?',
  'onboarding.smart-setup.jnv.sprinkler-type.spray': 'Welche Zonen haben Sprühregner?',
  'onboarding.smart-setup.jnv.sprinkler-type.rotor': 'Welche Zonen haben Getrieberegner?',
  'onboarding.smart-setup.jnv.sprinkler-type.drip': 'Welche Zonen haben Tropfschläuche?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_shady': 'Welche Zonen sind meist schattig?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_sunny': 'Welche Zonen sind meist sonnig?',
  'onboarding.smart-setup.jnv.rainfall-type.none-rain': 'Welche Zonen bekommen keinen Regen?',
  'onboarding.smart-setup.jnv.rainfall-type.some-rain': 'Welche Zonen bekommen etwas Regen?',
  'onboarding.smart-setup.jnv.rainfall-type.most-rain': 'Welche Zonen bekommen den meisten Regen?',
  'onboarding.smart-setup.jnv.slope-type.flat': 'Welche Zonen sind fast eben?',
  'onboarding.smart-setup.jnv.slope-type.sloped': 'Welche Zonen liegen am Hang?',

  'onboarding.smart-setup.jnv.missing-soil-type-description': 'Welchen Boden haben diese Zonen?',
  'onboarding.smart-setup.jnv.missing-plant-type-description': 'Was wächst in diesen Zonen?',
  'onboarding.smart-setup.jnv.missing-sprinkler-type-description': 'Womit werden diese Zonen bewässert?',
  'onboarding.smart-setup.jnv.missing-sunlight-type-description': 'Wie sonnig sind diese Zonen?',
  'onboarding.smart-setup.jnv.missing-rainfall-type-description': 'Wie viel Regen bekommen diese Zonen?',
  'onboarding.smart-setup.jnv.missing-slope-type-description': 'Sind diese Zonen eben?',
  'onboarding.smart-setup.jnv.some-zones-are-missing-info':
    'Du kannst ohne Angabe weitermachen. Mit ihr passt die smarte Bewässerung besser.',
  'onboarding.smart-setup.jnv.choose-again': 'Für sie wählen',
  'onboarding.smart-setup.jnv.go-on-without': 'Ohne weitermachen',
};
