import { downloadFile, exists, mkdir, pathify, readStart } from '@/lib/rn-fs';
import { useEffect, useEffectEvent, useState } from 'react';
import { NotLoaded } from './not-loaded';
import type { PdfProps } from './pdf-props';
import PdfRendererView from 'react-native-pdf-renderer';
import { View } from '../view';
import { error } from '@/util/log';
import { useTheme } from '@/styles/core';

const folder = 'manuals';

const isPdf = async (path: string): Promise<boolean> =>
  (await exists(path)) && (await readStart(path, 1_024)).includes('%PDF-');

/** The document's file on the phone, loaded the first time that it is asked for. */
async function fileOf(uri: string): Promise<string> {
  const path = `${folder}/${uri.replace(/[^\w.]+/g, '-').slice(-120)}`;
  if (!(await isPdf(path))) {
    await mkdir(folder);
    await downloadFile(uri, path);
    // A network that wants a login first answers with its own page.
    if (!(await isPdf(path))) throw new Error('What was loaded is no PDF');
  }
  return `file://${pathify(path)}`;
}

export function Pdf({ uri, onLoadComplete, onError, style }: PdfProps) {
  const theme = useTheme();
  const [file, setFile] = useState<string>();
  const [isMissing, setMissing] = useState(false);
  const show = useEffectEvent((loaded: string) => {
    setFile(loaded);
    setMissing(false);
    onLoadComplete?.();
  });
  const fail = useEffectEvent((reason: unknown) => {
    error('Could not load the document', uri, reason);
    setMissing(true);
    onError?.();
  });
  useEffect(() => {
    let isCurrent = true;
    fileOf(uri).then(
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
