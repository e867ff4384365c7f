import type { phone as english } from '../en/phone';

export const phone: Readonly<Record<keyof typeof english, string>> = {
  NSBluetoothAlwaysUsageDescription: 'האפליקציה משתמשת ב-Bluetooth כדי למצוא את בקרי ההשקיה ולתקשר איתם.',
  NSCameraUsageDescription: 'לצילום האזורים בגינה או לסריקת הקוד שעל בקר חדש.',
  NSPhotoLibraryUsageDescription: 'לבחירת תמונות של האזורים והמכשירים.',
  NSLocationWhenInUseUsageDescription: 'המיקום עוזר למצוא בקרים בסביבה ולספק להם את מזג האוויר המקומי.',
  NSLocalNetworkUsageDescription: 'בזמן ההגדרה של בקר, האפליקציה מתקשרת איתו דרך רשת ה-Wi-Fi שלו.',
};
