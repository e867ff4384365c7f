/** In a browser the app plays the phone that the browser says it runs on, else an Android phone. */
const isApple = typeof navigator !== 'undefined' && /iPhone|iPad/.test(navigator.userAgent);

export const platformOs: 'ios' | 'android' = isApple ? 'ios' : 'android';
/** The version of iOS, or the API level of Android. */
export const platformVersion: string = isApple ? '18.0' : '35';
export const phoneBrand: string | undefined = 'browser';
export const phoneOsVersion: string | undefined = isApple ? '18.0' : '15';
/** The maker's name of the phone's model. */
export const phoneModel: string | undefined = 'browser';
export const phoneType: 'unknown' | 'handset' | 'tablet' | 'desktop' | 'tv' = 'handset';

/** The text size that the browser's owner chose, against the usual 16 pixels. */
const textScale = (): number =>
  typeof document === 'undefined'
    ? 1
    : Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;

/** The size of the window in points, the pixels of a point, and the phone owner's text size. */
export const windowSize = () => ({
  width: globalThis.innerWidth ?? 390,
  height: globalThis.innerHeight ?? 844,
  scale: globalThis.devicePixelRatio ?? 3,
  fontScale: textScale(),
});

/** Calls the listener as the phone is turned or unfolded, or shows two apps at once; returns how to stop it. */
export function onWindowSize(listener: () => void): () => void {
  globalThis.addEventListener?.('resize', listener);
  return () => globalThis.removeEventListener?.('resize', listener);
}
