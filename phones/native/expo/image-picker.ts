/*
 * Picks a photo without showing anything: each launch passes one fixed path to layInCache and
 * resolves with a single 4000 by 3000 asset, not cancelled.
 */
import { expoModule } from './modules-core';
import { layInCache } from './file-system';
import { soon } from '../clock';

/* expo-image-picker 58.0, ImagePickerModule.kt and .swift. */

export const imagePicker = expoModule('ExponentImagePicker', {
  launchImageLibraryAsync: () =>
    soon({
      canceled: false,
      assets: [{ uri: layInCache('PHOTO', 'ImagePicker/1.jpg'), width: 4_000, height: 3_000 }],
    }),
});
