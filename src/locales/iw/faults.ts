/*
 * Puts the faults a controller reports into Hebrew, from a short line on the home screen to advice
 * on what to check. A fault has a title under `faults.<code>` and its advice under the same key
 * with `.description` added, so the two are renamed together. The advice takes no arguments, which
 * means the zone concerned has to be shown by another text, such as the `stations-colon-format`
 * line.
 */
import type * as english from '../en/faults';
import type { TextsOf } from '../languages';

/**
 * `home.zone-fault` is worded for one zone and `home.zone-faults` for several, whose names arrive
 * already joined in a single argument. `home.several-faults` takes a count instead: 2 gives the
 * spelled-out wording, 4 puts in the digit.
 */
export const faults: TextsOf<'iw', typeof english.faults> = {
  'home.zone-fault': 'תקלה בחיווט: %1$s',
  'home.zone-faults': 'תקלה בחיווט באזורים %1$s',
  'home.several-faults': '%1$[הבקר מדווח על תקלה|הבקר מדווח על שתי תקלות|הבקר מדווח על %1$s תקלות]',
  'home.see-faults': 'להקיש כדי לראות מה לבדוק',
  'stations-colon-format': 'אזורים: %1$s',
  'faults.how-to-clear': 'איך מסירים אותה',
  'faults.see-details': 'לפרטים',
  'faults.dismiss.title': 'איך מסירים תקלה',
  'faults.dismiss.body':
    'מתקנים את הבעיה, ואז משקים את האזור במשך דקה. ההודעה נעלמת ברגע שהבקר רואה שהכול בסדר.',

  'faults.station_fault': 'תקלה בחיווט',
  'faults.station_fault.description': 'הבקר לא מצליח לפתוח את הברז. כדאי לבדוק את החוטים ליד הברז ובבקר.',
  'faults.pump_fault': 'תקלה במשאבה',
  'faults.pump_fault.description':
    'הבקר מצא תקלה במשאבה או בברז הראשי. כדאי לבדוק את החיווט, ואז להשקות אזור אחד לבדיקה.',
  'faults.battery_fault': 'הסוללות ריקות',
  'faults.battery_fault.description': 'לסוללה כבר אין כוח להפעיל את הברזים. יש להחליף סוללות.',
  'faults.smart_accessory_fault': 'תקלה באביזר',
  'faults.smart_accessory_fault.description': 'מודול ברזים לא מגיב. כדאי לבדוק את הכבל שלו ושיש לו חשמל.',
  'faults.voltage_boost_circuit_fail': 'תקלה באספקת החשמל',
  'faults.voltage_boost_circuit_fail.description':
    'הבקר לא מצליח לצבור כוח לפתיחת הברז. יש להחליף סוללות; אם זה לא עוזר, כדאי לפנות לתמיכה.',
  'faults.valve_on_high_flow_detected': 'זרימה גבוהה',
  'faults.valve_on_high_flow_detected.description':
    'בזמן ההשקיה זרמו יותר מים מהרגיל. כדאי לחפש צינור או ממטרה שבורים.',
  'faults.valve_on_low_flow_detected': 'זרימה נמוכה',
  'faults.valve_on_low_flow_detected.description':
    'בזמן ההשקיה זרמו פחות מים מהרגיל. כדאי לחפש מסנן סתום או ברז סגור למחצה.',
  'faults.valve_on_no_flow_detected': 'אין זרימה',
  'faults.valve_on_no_flow_detected.description': 'בזמן ההשקיה לא זרמו מים. כדאי לוודא שהמים פתוחים.',
  'faults.valve_off_flow_detected': 'דליפה',
  'faults.valve_off_flow_detected.description':
    'זורמים מים אף שכל הברזים סגורים. יש לסגור את המים ולחפש דליפה.',
  'faults.general_fault': 'תקלה במכשיר',
  'faults.general_fault.description': 'המכשיר דיווח על תקלה. כדאי לבדוק את החיווט ואת החשמל.',
};
