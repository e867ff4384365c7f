import { type BarcodeScanningResult, CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { CameraRefused } from './camera-refused';
import { StyleSheet } from 'react-native';
import type { ViewfinderProps } from './viewfinder-props';
import { onAppState } from '@/platform/app-state';
import { toPhoto } from '@/platform/photo-library';

const betweenReportsMs = 1000;

/** What the camera at the back sees, over all of its place; nothing as long as the app may not use it. */
export function Viewfinder({ ref, onCode }: ViewfinderProps) {
  const [permission, , lookAgain] = useCameraPermissions({ request: true });
  const camera = useRef<CameraView>(null);
  const reportedAt = useRef(0);

  // People may come back from the phone's settings.
  useEffect(() => onAppState(state => void (state === 'active' && lookAgain())), [lookAgain]);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const photo = await camera.current?.takePictureAsync();
      return photo && toPhoto(photo.uri);
    },
  }));
  const report = ({ data }: BarcodeScanningResult) => {
    if (data === '' || Date.now() - reportedAt.current < betweenReportsMs) return;
    reportedAt.current = Date.now();
    onCode?.(data);
  };

  if (permission?.granted !== true) return permission?.status === 'denied' && <CameraRefused />;
  return (
    <CameraView
      ref={camera}
      facing="back"
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && report}
    />
  );
}
