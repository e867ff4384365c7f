/*
 * Supplies the French questions for setting up watering that follows the needs of the soil. The
 * user first picks between this and fixed programmes, then chooses zones, and describes each
 * zone's soil, plants, sprinklers, sun, rain and slope. Two styles of questioning share the table:
 * one steps through zones and questions with a counter, the other asks about the whole garden
 * first and then assigns zones to each answer. Closing texts cover zones that still lack an
 * answer, and allow the user to go on without one. Everything is constant text, so the sequence
 * lives in the code that reads the keys.
 */
import type * as english from '../en/new-smart-watering';
import type { TextsOf } from '../languages';

/**
 * Each of the six properties has three layers of keys. 'instruct-select-all-…' asks what occurs
 * anywhere in the garden, a key ending in a value asks which zones have it, and
 * 'missing-…-description' asks about zones left without an answer. For soil, choosing sand and
 * clay leads to '….soil-type.sandy' and '….soil-type.clay', then to
 * 'missing-soil-type-description' if a zone is in neither. A new value thus needs its own zone
 * question, and a new property needs all three layers. Value endings are identifiers and vary in
 * style, 'sandy_loam' beside 'none-rain', so they must be copied exactly. Counters take position
 * first, then total: 2 and 6 give 'Zone 2 sur 6'.
 */
export const newSmartWatering: TextsOf<'fr', typeof english.newSmartWatering> = {
  'onboarding.smart-setup.how-would-you-like-to-water?': 'Comment voulez-vous arroser\u00A0?',
  'onboarding.smart-setup.about-smart':
    'Arrose quand le sol en a besoin. Décrivez votre jardin, il s’occupe du reste.',
  'onboarding.smart-setup.traditional': 'Vos propres programmes',
  'onboarding.smart-setup.about-traditional': 'Arrose aux jours et aux heures que vous choisissez.',

  'onboarding.smart-setup.smart-selection': 'De quelles zones doit-il s’occuper\u00A0?',
  'onboarding.smart-setup.smart-description': 'Pour les autres, vous créez des programmes.',
  'onboarding.smart-setup.choose-zones': 'Choisissez au moins une zone',
  'onboarding.smart-setup.zone-count': 'Zone %1$s sur %2$s',
  'onboarding.smart-setup.question-count': 'Question %1$s sur %2$s',

  'zone-summary': 'Zone',
  'onboarding.smart-setup.review-changes-for-zone': '%1$s\u00A0: est-ce juste\u00A0?',
  'onboarding.smart-setup.press-to-change': 'Touchez ce que vous voulez changer.',
  'onboarding.smart-setup.smart-watering-enabled': 'Arrose quand le sol en a besoin',
  'onboarding.smart-setup.others-alike': 'Appliquer aux autres zones',

  'onboarding.smart-setup.when-not': 'Y a-t-il des heures où vous ne pouvez pas arroser\u00A0?',

  'onboarding.smart-setup.jnv.select-all':
    'Choisissez tout ce qu’il y a dans votre jardin. Vous direz ensuite quelle zone a quoi.',
  'onboarding.smart-setup.jnv.soil-type.instruct-select-all-soil-types': 'Quels sols avez-vous\u00A0?',
  'onboarding.smart-setup.jnv.plant-type.instruct-select-all-plant-types':
    'Que pousse-t-il dans votre jardin\u00A0?',
  'onboarding.smart-setup.jnv.sprinkler-type.instruct-select-all-sprinkler-types':
    'Quels arroseurs avez-vous\u00A0?',
  'onboarding.smart-setup.jnv.sunlight-type.instruct-select-all-sunlight-types':
    'Votre jardin est-il ensoleillé\u00A0?',
  'onboarding.smart-setup.jnv.rainfall-type.instruct-select-all-rainfall-types':
    'Combien de pluie y arrive\u00A0?',
  'onboarding.smart-setup.jnv.slope-type.instruct-select-all-slope-types': 'Votre jardin est-il plat\u00A0?',

  'onboarding.smart-setup.jnv.soil-type.sandy': 'Quelles zones ont du sable\u00A0?',
  'onboarding.smart-setup.jnv.soil-type.sandy_loam': 'Quelles zones ont du limon sableux\u00A0?',
  'onboarding.smart-setup.jnv.soil-type.loam': 'Quelles zones ont du limon\u00A0?',
  'onboarding.smart-setup.jnv.soil-type.clay_loam': 'Quelles zones ont du limon argileux\u00A0?',
  'onboarding.smart-setup.jnv.soil-type.clay': 'Quelles zones ont de l’argile\u00A0?',
  'onboarding.smart-setup.jnv.soil-type.other': 'Quelles zones ont un autre sol\u00A0?',
  'onboarding.smart-setup.jnv.plant-type.cool_season_turf': 'Où pousse le gazon de climat frais\u00A0?',
  'onboarding.smart-setup.jnv.plant-type.warm_season_turf': 'Où pousse le gazon de climat chaud\u00A0?',
  'onboarding.smart-setup.jnv.plant-type.annual_flowers': 'Où poussent les fleurs annuelles\u00A0?',
  'onboarding.smart-setup.jnv.plant-type.trees': 'Où poussent les arbres\u00A0?',
  'onboarding.smart-setup.jnv.plant-type.shrubs_perennials': 'Où poussent les arbustes et les vivaces\u00A0?',
  'onboarding.smart-setup.jnv.plant-type.desert_plants': 'Où poussent les plantes du désert\u00A0?',
  'onboarding.smart-setup.jnv.sprinkler-type.spray': 'Quelles zones ont des tuyères\u00A0?',
  'onboarding.smart-setup.jnv.sprinkler-type.rotor': 'Quelles zones ont des turbines\u00A0?',
  'onboarding.smart-setup.jnv.sprinkler-type.drip': 'Quelles zones ont du goutte-à-goutte\u00A0?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_shady': 'Quelles zones sont plutôt à l’ombre\u00A0?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_sunny': 'Quelles zones sont plutôt au soleil\u00A0?',
  'onboarding.smart-setup.jnv.rainfall-type.none-rain': 'Quelles zones ne reçoivent pas de pluie\u00A0?',
  'onboarding.smart-setup.jnv.rainfall-type.some-rain': 'Quelles zones reçoivent un peu de pluie\u00A0?',
  'onboarding.smart-setup.jnv.rainfall-type.most-rain':
    'Quelles zones reçoivent presque toute la pluie\u00A0?',
  'onboarding.smart-setup.jnv.slope-type.flat': 'Quelles zones sont plutôt plates\u00A0?',
  'onboarding.smart-setup.jnv.slope-type.sloped': 'Quelles zones sont en pente\u00A0?',

  'onboarding.smart-setup.jnv.missing-soil-type-description': 'Quel sol y a-t-il dans ces zones\u00A0?',
  'onboarding.smart-setup.jnv.missing-plant-type-description': 'Que pousse-t-il dans ces zones\u00A0?',
  'onboarding.smart-setup.jnv.missing-sprinkler-type-description': 'Avec quoi arrosez-vous ces zones\u00A0?',
  'onboarding.smart-setup.jnv.missing-sunlight-type-description': 'Ces zones sont-elles ensoleillées\u00A0?',
  'onboarding.smart-setup.jnv.missing-rainfall-type-description':
    'Combien de pluie ces zones reçoivent-elles\u00A0?',
  'onboarding.smart-setup.jnv.missing-slope-type-description': 'Ces zones sont-elles plates\u00A0?',
  'onboarding.smart-setup.jnv.some-zones-are-missing-info':
    'Vous pouvez continuer sans. L’arrosage intelligent s’adapte mieux si vous le dites.',
  'onboarding.smart-setup.jnv.choose-again': 'Compléter',
  'onboarding.smart-setup.jnv.go-on-without': 'Continuer quand même',
};
