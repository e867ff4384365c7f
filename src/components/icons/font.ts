/**
 * The font with the icons of the screens, made by `npm run icons`. The page of the app and the phones' projects bring
 * it along, so that it is there before anything is drawn. Its file has the name that the font gives itself: Android
 * looks for the one, iOS for the other.
 */
export const iconFont = 'MaterialDesignIcons';
