/*
 * Leads the user in Hebrew through choosing between smart watering and programs of their own, and
 * then through what smart watering has to know about the garden. The zones it should look after
 * are picked first, and the others are left to programs. From there the texts serve two ways of
 * asking: zone by zone, with counters and a summary to confirm, or, under the `jnv` keys, for the
 * whole garden at once. Both gather the same kind of facts, such as soil, plants, sprinklers, sun,
 * rain and slope. The feminine forms refer to smart watering itself.
 */
import type * as english from '../en/new-smart-watering';
import type { TextsOf } from '../languages';

/**
 * The `jnv` questions come in three rounds. The `instruct-select-all` texts ask what occurs
 * anywhere in the garden, the texts ending in a value then ask which zones have it, and the
 * `missing` texts take up zones left without an answer. With sand and clay chosen, for instance,
 * `soil-type.sandy` and `soil-type.clay` fit the second round. Those endings have to match the
 * values exactly, and they are not uniform: `sandy_loam` has an underscore, `some-rain` a hyphen.
 * The last round may be skipped, as its text says, at the cost of less accurate watering.
 */
export const newSmartWatering: TextsOf<'iw', typeof english.newSmartWatering> = {
  'onboarding.smart-setup.how-would-you-like-to-water?': 'איך להשקות?',
  'onboarding.smart-setup.about-smart': 'משקה כשהקרקע צריכה. מספרים לה איך הגינה נראית, והיא עושה את השאר.',
  'onboarding.smart-setup.traditional': 'תוכניות משלך',
  'onboarding.smart-setup.about-traditional': 'השקיה בימים ובשעות שנבחרו.',

  'onboarding.smart-setup.smart-selection': 'באילו אזורים היא תטפל?',
  'onboarding.smart-setup.smart-description': 'לאזורים האחרים יוצרים תוכניות.',
  'onboarding.smart-setup.zone-count': 'אזור %1$s מתוך %2$s',
  'onboarding.smart-setup.question-count': 'שאלה %1$s מתוך %2$s',

  'zone-summary': 'אזור',
  'onboarding.smart-setup.review-changes-for-zone': '\u200F%1$s: זה נכון?',
  'onboarding.smart-setup.press-to-change': 'כדי לשנות משהו, מקישים עליו.',
  'onboarding.smart-setup.smart-watering-enabled': 'משקה כשהקרקע צריכה',
  'onboarding.smart-setup.others-alike': 'להשתמש גם באזורים האחרים',

  'onboarding.smart-setup.when-not': 'יש שעות שבהן אסור להשקות?',

  'onboarding.smart-setup.jnv.select-all': 'בוחרים את כל מה שיש בגינה. אחר כך אומרים מה יש בכל אזור.',
  'onboarding.smart-setup.jnv.soil-type.instruct-select-all-soil-types': 'אילו קרקעות יש בגינה?',
  'onboarding.smart-setup.jnv.plant-type.instruct-select-all-plant-types': 'מה גדל בגינה?',
  'onboarding.smart-setup.jnv.sprinkler-type.instruct-select-all-sprinkler-types': 'אילו ממטרות יש בגינה?',
  'onboarding.smart-setup.jnv.sunlight-type.instruct-select-all-sunlight-types': 'כמה שמש יש בגינה?',
  'onboarding.smart-setup.jnv.rainfall-type.instruct-select-all-rainfall-types': 'כמה גשם מגיע לשם?',
  'onboarding.smart-setup.jnv.slope-type.instruct-select-all-slope-types': 'הגינה שטוחה?',

  'onboarding.smart-setup.jnv.soil-type.sandy': 'באילו אזורים יש חול?',
  'onboarding.smart-setup.jnv.soil-type.sandy_loam': 'באילו אזורים יש סיין חולי?',
  'onboarding.smart-setup.jnv.soil-type.loam': 'באילו אזורים יש סיין?',
  'onboarding.smart-setup.jnv.soil-type.clay_loam': 'באילו אזורים יש סיין חרסיתי?',
  'onboarding.smart-setup.jnv.soil-type.clay': 'באילו אזורים יש חרסית?',
  'onboarding.smart-setup.jnv.soil-type.other': 'באילו אזורים יש קרקע אחרת?',
  'onboarding.smart-setup.jnv.plant-type.cool_season_turf': 'איפה גדל דשא לעונה קרירה?',
  'onboarding.smart-setup.jnv.plant-type.warm_season_turf': 'איפה גדל דשא לעונה חמה?',
  'onboarding.smart-setup.jnv.plant-type.annual_flowers': 'איפה גדלים פרחים עונתיים?',
  'onboarding.smart-setup.jnv.plant-type.trees': 'איפה גדלים עצים?',
  'onboarding.smart-setup.jnv.plant-type.shrubs_perennials': 'איפה גדלים שיחים ורב־שנתיים?',
  'onboarding.smart-setup.jnv.plant-type.desert_plants': 'איפה גדלים צמחי מדבר?',
  'onboarding.smart-setup.jnv.sprinkler-type.spray': 'באילו אזורים יש ממטירים?',
  'onboarding.smart-setup.jnv.sprinkler-type.rotor': 'באילו אזורים יש רוטורים?',
  'onboarding.smart-setup.jnv.sprinkler-type.drip': 'באילו אזורים יש קווי טפטוף?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_shady': 'אילו אזורים בעיקר בצל?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_sunny': 'אילו אזורים בעיקר בשמש?',
  'onboarding.smart-setup.jnv.rainfall-type.none-rain': 'לאילו אזורים לא מגיע גשם?',
  'onboarding.smart-setup.jnv.rainfall-type.some-rain': 'לאילו אזורים מגיע חלק מהגשם?',
  'onboarding.smart-setup.jnv.rainfall-type.most-rain': 'לאילו אזורים מגיע רוב הגשם?',
  'onboarding.smart-setup.jnv.slope-type.flat': 'אילו אזורים כמעט שטוחים?',
  'onboarding.smart-setup.jnv.slope-type.sloped': 'אילו אזורים משופעים?',

  'onboarding.smart-setup.jnv.missing-soil-type-description': 'איזו קרקע יש באזורים האלה?',
  'onboarding.smart-setup.jnv.missing-plant-type-description': 'מה גדל באזורים האלה?',
  'onboarding.smart-setup.jnv.missing-sprinkler-type-description': 'מה משקה את האזורים האלה?',
  'onboarding.smart-setup.jnv.missing-sunlight-type-description': 'כמה שמש יש באזורים האלה?',
  'onboarding.smart-setup.jnv.missing-rainfall-type-description': 'כמה גשם מגיע לאזורים האלה?',
  'onboarding.smart-setup.jnv.missing-slope-type-description': 'האזורים האלה שטוחים?',
  'onboarding.smart-setup.jnv.some-zones-are-missing-info':
    'אפשר להמשיך גם בלי זה, אבל ההשקיה החכמה מדויקת יותר כשיודעים.',
  'onboarding.smart-setup.jnv.choose-again': 'לבחור בשבילם',
  'onboarding.smart-setup.jnv.go-on-without': 'המשך בלי זה',
};
