import { deletePath, documentsDirectory, downloadTo, makeDirectory, pathExists } from '@/platform/files';
import { useEffect, useState } from 'react';
import type { PdfProps } from './impl/pdf';
import PdfRendererView from 'react-native-pdf-renderer';
import { error } from '@/util/log';
import { useTheme } from '@/styles/core';

const folder = `${documentsDirectory}/manuals`;

/** The document's file on the phone, loaded the first time that it is asked for. */
async function fileOf(uri: string): Promise<string> {
  const path = `${folder}/${uri.replace(/[^\w.]+/g, '-').slice(-120)}`;
  if (await pathExists(path)) return path;
  await makeDirectory(folder);
  try {
    await downloadTo(uri, path);
  } catch (problem) {
    if (await pathExists(path)) await deletePath(path);
    throw problem;
  }
  return path;
}

export function Pdf({ uri, onLoadComplete, style }: PdfProps) {
  const theme = useTheme();
  const [file, setFile] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    fileOf(uri).then(
      path => {
        if (isCurrent) setFile(path);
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
  return (
    <PdfRendererView
      source={file === undefined ? undefined : `file://${file}`}
      style={theme.style(['flex-1', style])}
    />
  );
}
