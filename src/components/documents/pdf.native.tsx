/*
 * Gets the file for an address first and then hands it to the native renderer. Until there is a
 * file an empty view keeps the place, and a failure of either step shows NotLoaded instead.
 * onLoadComplete comes once the file is there, before the renderer has drawn it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { NotLoaded } from './not-loaded';
import type { PdfProps } from './pdf-props';
import PdfRendererView from 'react-native-pdf-renderer';
import { View } from '../view';
import { error } from '@/util/log';
import { fileOfManual } from '@/data/help/manual';
import { useTheme } from '@/styles/core';

export function Pdf({ uri, onLoadComplete, onError, style }: PdfProps) {
  const theme = useTheme();
  const [file, setFile] = useState<string>();
  const [isMissing, setMissing] = useState(false);
  const show = useEffectEvent((loaded: string) => {
    setFile(loaded);
    // A failure wins over a file when drawing, so one from an earlier address has to be cleared
    // here.
    setMissing(false);
    onLoadComplete?.();
  });
  const fail = useEffectEvent((reason: unknown) => {
    error('Could not load the document', uri, reason);
    setMissing(true);
    onError?.();
  });
  useEffect(() => {
    // An answer that comes after the address changed or the view left is dropped.
    let isCurrent = true;
    fileOfManual(uri).then(
      loaded => isCurrent && show(loaded),
      (reason: unknown) => isCurrent && fail(reason),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  if (isMissing) return <NotLoaded />;
  if (file === undefined) return <View style={['flex-1', style]} />;
  return (
    <PdfRendererView
      source={file}
      onError={() => {
        setMissing(true);
        onError?.();
      }}
      style={theme.style(['flex-1', style])}
    />
  );
}
