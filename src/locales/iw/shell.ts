/*
 * Hebrew wording for the frame around the app's screens: navigation, the account menu, version
 * details, and notices about the service or a flood. The three service notices each open by saying
 * that the controllers keep watering as planned, so that an outage doesn't read as a dry garden.
 */
import type * as english from '../en/shell';
import type { TextsOf } from '../languages';

/**
 * Keys have to be spelled just as in the English area, `my-tvalo` included: renaming one only here
 * stops the build. "להתראות" under `flood-sensor.modal.see-alert` means "to the alerts" and builds
 * on the word used for `alerts`.
 */
export const shell: TextsOf<'iw', typeof english.shell> = {
  back: 'חזרה',
  home: 'בית',
  calendar: 'יומן',
  alerts: 'התראות',
  'my-tvalo': 'חשבון',

  'my-tavlo.tavlo-account': 'פרופיל',
  devices: 'מכשירים',
  'device-groups': 'קבוצות מכשירים',
  'watering-history': 'היסטוריית השקיה',
  notifications: 'הודעות',
  help: 'עזרה',
  feedback: 'משוב',
  'version-format': 'גרסה %1$s',
  'build-format': 'מהדורה %1$s',
  'env-format': 'שרת: %1$s',
  dev: 'פיתוח',
  alpha: 'אלפא',
  rc: 'מועמדת להפצה',
  prod: 'ייצור',
  'getting-started': 'צעדים ראשונים',

  'splash.unable-to-load-data': 'אי אפשר להגיע לגינה כרגע. כדאי לבדוק את החיבור לאינטרנט ולנסות שוב.',
  'session.system-status.maintenance.title': 'אנחנו בעבודות תחזוקה',
  'session.system-status.maintenance.message': 'הבקרים ממשיכים להשקות כמתוכנן. עד שנסיים אי אפשר לשנות דבר.',
  'session.system-status.partially-available.title': 'חלק מהדברים לא עובדים כרגע',
  'session.system-status.partially-available.message':
    'הבקרים ממשיכים להשקות כמתוכנן. אנחנו מטפלים בכל השאר.',
  'session.system-status.unavailable.title': 'השירות אינו זמין כרגע',
  'session.system-status.unavailable.message':
    'הבקרים ממשיכים להשקות כמתוכנן. אנחנו עושים הכול כדי לחזור בקרוב.',
  'session.system-status.eta': 'זמן הסיום המשוער: %1$s.',
  'log-in': 'כניסה',

  'flood-sensor.modal.title': 'התראת הצפה',
  'flood-sensor.modal.see-alert': 'להתראות',
};
