/*
 * Explains in Hebrew why the app asks for each permission.
 */
import type * as english from '../en/phone';
import type { TextsOf } from '../languages';

/**
 * iOS shows these sentences in its own permission prompts and finds them by exactly these key
 * names.
 */
export const phone: TextsOf<'iw', typeof english.phone> = {
  NSBluetoothAlwaysUsageDescription: 'האפליקציה משתמשת ב-Bluetooth כדי למצוא את בקרי ההשקיה ולתקשר איתם.',
  NSCameraUsageDescription: 'לצילום האזורים בגינה או לסריקת הקוד שעל בקר חדש.',
  NSPhotoLibraryUsageDescription: 'לבחירת תמונות של האזורים והמכשירים.',
  NSLocationWhenInUseUsageDescription: 'המיקום עוזר למצוא בקרים בסביבה ולספק להם את מזג האוויר המקומי.',
  NSLocalNetworkUsageDescription: 'בזמן ההגדרה של בקר, האפליקציה מתקשרת איתו דרך רשת ה-Wi-Fi שלו.',
};
