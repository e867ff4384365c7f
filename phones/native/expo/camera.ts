/*
 * Stands in for the camera: both permission calls answer with the current state of `CAMERA`, and
 * taking a picture lays a file in the cache.
 */
import { SharedRef, expoModule } from './modules-core';
import { expoAnswer } from './permissions';
import { layInCache } from './file-system';
import { soon } from '../clock';

/* expo-camera 58.0, CameraViewModule.kt and .swift. */

const answer = () => soon(expoAnswer('CAMERA'));

export const camera = expoModule('ExpoCamera', {
  Picture: class extends SharedRef {},
  isModernBarcodeScannerAvailable: true,
  isDocumentScannerAvailable: true,
  toggleRecordingAsyncAvailable: false,
  // Only browsers have these.
  Type: undefined,
  FlashMode: undefined,
  requestCameraPermissionsAsync: answer,
  getCameraPermissionsAsync: answer,
  ViewPrototypes: {
    ExpoCamera: {
      // The address is the same each time, so a new picture replaces the last.
      takePicture: () => soon({ uri: layInCache('PHOTO', 'Camera/1.jpg'), width: 4_000, height: 3_000 }),
    },
  },
});
