import { downloadFile, exists, mkdir, pathify } from '@/lib/rn-fs';
import { useEffect, useState } from 'react';
import type { PdfProps } from './impl/pdf';
import PdfRendererView from 'react-native-pdf-renderer';
import { error } from '@/util/log';
import { useTheme } from '@/styles/core';

const folder = 'manuals';

/** The document's file on the phone, loaded the first time that it is asked for. */
async function fileOf(uri: string): Promise<string> {
  const path = `${folder}/${uri.replace(/[^\w.]+/g, '-').slice(-120)}`;
  if (!(await exists(path))) {
    await mkdir(folder);
    await downloadFile(uri, path);
  }
  return `file://${pathify(path)}`;
}

export function Pdf({ uri, onLoadComplete, style }: PdfProps) {
  const theme = useTheme();
  const [file, setFile] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    fileOf(uri).then(
      loaded => {
        if (isCurrent) setFile(loaded);
      },
      (problem: unknown) => error('Could not load the document', uri, problem),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  useEffect(() => {
    if (file !== undefined) onLoadComplete?.();
    // eslint-disable-next-line react/exhaustive-deps -- told once for each document
  }, [file]);
  return <PdfRendererView source={file} style={theme.style(['flex-1', style])} />;
}
