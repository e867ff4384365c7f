import { type BarcodeScanningResult, CameraView } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ViewfinderProps } from './viewfinder-props';
import { requestPermissions } from '@/platform/permissions';
import { toPhoto } from '@/platform/photo-library';

const betweenReportsMs = 1000;

/** What the camera at the back sees, over all of its place; nothing as long as the app may not use it. */
export function Viewfinder({ ref, onCode }: ViewfinderProps) {
  const [isAllowed, setAllowed] = useState(false);
  const camera = useRef<CameraView>(null);
  const reportedAt = useRef(0);

  useEffect(() => void requestPermissions(['camera']).then(setAllowed), []);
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

  if (!isAllowed) return null;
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
