/*
 * Downloads a document into a folder on the phone, then draws it from there; a later request for
 * the same `uri` finds the file and skips the download. A failure puts a notice in its place.
 */
import { downloadFile, exists, mkdir, pathify } from '@/lib/rn-fs';
import { useEffect, useEffectEvent, useState } from 'react';
import { NotLoaded } from './impl/not-loaded';
import type { PdfProps } from './impl/pdf';
import PdfRendererView from 'react-native-pdf-renderer';
import { error } from '@/util/log';
import { useTheme } from '@/styles/core';

const folder = 'manuals';

/** The document's file on the phone, loaded the first time that it is asked for. */
async function fileOf(uri: string): Promise<string> {
  // Each run of other characters turns into one dash, so `a/b c.pdf` becomes `a-b-c.pdf`. Of a
  // long address the last 120 characters are kept.
  const path = `${folder}/${uri.replace(/[^\w.]+/g, '-').slice(-120)}`;
  if (!(await exists(path))) {
    await mkdir(folder);
    await downloadFile(uri, path);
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
    // Belongs to one `uri`: the cleanup clears it, so a slow answer for an earlier document, or
    // after unmounting, is dropped.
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
  return <PdfRendererView source={file} style={theme.style(['flex-1', style])} />;
}
