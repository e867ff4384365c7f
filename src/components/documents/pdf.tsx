/*
 * Shows the document in a frame where the browser has a viewer, and NotLoaded where it has none.
 */
import { useEffect, useEffectEvent } from 'react';
import { NotLoaded } from './not-loaded';
import type { PdfProps } from './pdf-props';
import { WebView } from './web-view';

/** Most browsers show documents by themselves; the others would only save them. */
export function Pdf({ uri, onLoadComplete, onError, style }: PdfProps) {
  const canShow = navigator.pdfViewerEnabled;
  const giveUp = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (canShow) return undefined;
    // onError waits for a later task, and the cleanup cancels it if the view goes first.
    const soon = setTimeout(giveUp);
    return () => clearTimeout(soon);
  }, [canShow]);
  return canShow ? <WebView source={{ uri }} onLoad={onLoadComplete} style={style} /> : <NotLoaded />;
}
