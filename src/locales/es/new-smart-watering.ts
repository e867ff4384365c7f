/*
 * Provides the Spanish questions for choosing between watering by soil need and watering by the
 * user's own programs, and for describing the garden to the former. The description covers six
 * subjects: soil, plants, sprinklers, sunlight, rainfall and slope. Each subject is worded at
 * three levels: what the whole garden has, which zones have a given kind, and what the zones still
 * without an answer have. Other keys cover picking zones, progress through them, and a summary
 * where answers can be changed. All of it is static text, checked against a type built from the
 * English table.
 */
import type * as english from '../en/new-smart-watering';
import type { TextsOf } from '../languages';

/**
 * A new kind of soil or plant needs its own "which zones" question beside its siblings, because no
 * sentence here is assembled from a kind's name; each is written out so that verb and noun agree,
 * as in "crece césped" against "crecen árboles". The last segment of those keys names the kind and
 * mixes underscores and hyphens ('sandy_loam', 'none-rain'), so copy it exactly. Counters take the
 * current position first and the total second: 2 and 5 give "Zona 2 de 5". The review question
 * starts with %1$s and a colon, which lets any zone name fit without an article. Missing answers
 * are optional, as 'some-zones-are-missing-info' tells the user.
 */
export const newSmartWatering: TextsOf<'es', typeof english.newSmartWatering> = {
  'onboarding.smart-setup.how-would-you-like-to-water?': '¿Cómo quieres regar?',
  'onboarding.smart-setup.about-smart':
    'Riega cuando el suelo lo necesita. Cuéntale cómo es tu jardín y se encarga del resto.',
  'onboarding.smart-setup.traditional': 'Tus propios programas',
  'onboarding.smart-setup.about-traditional': 'Riega los días y a las horas que tú elijas.',

  'onboarding.smart-setup.smart-selection': '¿De qué zonas debe encargarse?',
  'onboarding.smart-setup.smart-description': 'Para las demás creas programas.',
  'onboarding.smart-setup.choose-zones': 'Elige al menos una zona',
  'onboarding.smart-setup.zone-count': 'Zona %1$s de %2$s',
  'onboarding.smart-setup.question-count': 'Pregunta %1$s de %2$s',

  'zone-summary': 'Zona',
  'onboarding.smart-setup.review-changes-for-zone': '%1$s: ¿es correcto así?',
  'onboarding.smart-setup.press-to-change': 'Toca lo que quieras cambiar.',
  'onboarding.smart-setup.smart-watering-enabled': 'Riega cuando el suelo lo necesita',
  'onboarding.smart-setup.others-alike': 'Usar también para las otras zonas',

  'onboarding.smart-setup.when-not': '¿Hay horas en que no puedes regar?',

  'onboarding.smart-setup.jnv.select-all':
    'Elige todo lo que haya en tu jardín. Después dirás qué zona tiene qué.',
  'onboarding.smart-setup.jnv.soil-type.instruct-select-all-soil-types': '¿Qué suelos tienes?',
  'onboarding.smart-setup.jnv.plant-type.instruct-select-all-plant-types': '¿Qué crece en tu jardín?',
  'onboarding.smart-setup.jnv.sprinkler-type.instruct-select-all-sprinkler-types': '¿Qué aspersores tienes?',
  'onboarding.smart-setup.jnv.sunlight-type.instruct-select-all-sunlight-types':
    '¿Cuánto sol le da a tu jardín?',
  'onboarding.smart-setup.jnv.rainfall-type.instruct-select-all-rainfall-types': '¿Cuánta lluvia llega ahí?',
  'onboarding.smart-setup.jnv.slope-type.instruct-select-all-slope-types': '¿Tu jardín es plano?',

  'onboarding.smart-setup.jnv.soil-type.sandy': '¿Qué zonas tienen arena?',
  'onboarding.smart-setup.jnv.soil-type.sandy_loam': '¿Qué zonas tienen suelo franco arenoso?',
  'onboarding.smart-setup.jnv.soil-type.loam': '¿Qué zonas tienen suelo franco?',
  'onboarding.smart-setup.jnv.soil-type.clay_loam': '¿Qué zonas tienen suelo franco arcilloso?',
  'onboarding.smart-setup.jnv.soil-type.clay': '¿Qué zonas tienen arcilla?',
  'onboarding.smart-setup.jnv.soil-type.other': '¿Qué zonas tienen otro suelo?',
  'onboarding.smart-setup.jnv.plant-type.cool_season_turf': '¿Dónde crece césped de clima frío?',
  'onboarding.smart-setup.jnv.plant-type.warm_season_turf': '¿Dónde crece césped de clima cálido?',
  'onboarding.smart-setup.jnv.plant-type.annual_flowers': '¿Dónde crecen flores anuales?',
  'onboarding.smart-setup.jnv.plant-type.trees': '¿Dónde crecen árboles?',
  'onboarding.smart-setup.jnv.plant-type.shrubs_perennials': '¿Dónde crecen arbustos y perennes?',
  'onboarding.smart-setup.jnv.plant-type.desert_plants': '¿Dónde crecen plantas del desierto?',
  'onboarding.smart-setup.jnv.sprinkler-type.spray': '¿Qué zonas tienen difusores?',
  'onboarding.smart-setup.jnv.sprinkler-type.rotor': '¿Qué zonas tienen turbinas?',
  'onboarding.smart-setup.jnv.sprinkler-type.drip': '¿Qué zonas tienen goteo?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_shady': '¿Qué zonas tienen más sombra que sol?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_sunny': '¿Qué zonas tienen más sol que sombra?',
  'onboarding.smart-setup.jnv.rainfall-type.none-rain': '¿A qué zonas no les llega lluvia?',
  'onboarding.smart-setup.jnv.rainfall-type.some-rain': '¿A qué zonas les llega algo de lluvia?',
  'onboarding.smart-setup.jnv.rainfall-type.most-rain': '¿A qué zonas les llega casi toda la lluvia?',
  'onboarding.smart-setup.jnv.slope-type.flat': '¿Qué zonas son casi planas?',
  'onboarding.smart-setup.jnv.slope-type.sloped': '¿Qué zonas tienen pendiente?',

  'onboarding.smart-setup.jnv.missing-soil-type-description': '¿Qué suelo hay en estas zonas?',
  'onboarding.smart-setup.jnv.missing-plant-type-description': '¿Qué crece en estas zonas?',
  'onboarding.smart-setup.jnv.missing-sprinkler-type-description': '¿Con qué se riegan estas zonas?',
  'onboarding.smart-setup.jnv.missing-sunlight-type-description': '¿Cuánto sol les da a estas zonas?',
  'onboarding.smart-setup.jnv.missing-rainfall-type-description': '¿Cuánta lluvia les llega a estas zonas?',
  'onboarding.smart-setup.jnv.missing-slope-type-description': '¿Son planas estas zonas?',
  'onboarding.smart-setup.jnv.some-zones-are-missing-info':
    'Puedes seguir sin esto. El riego inteligente se ajusta mejor si lo indicas.',
  'onboarding.smart-setup.jnv.choose-again': 'Completar',
  'onboarding.smart-setup.jnv.go-on-without': 'Continuar así',
};
