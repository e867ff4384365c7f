import type { PdfProps } from './impl/pdf';
import { WebView } from './web-view';

/** The browser shows documents by itself. */
export const Pdf = ({ uri, onLoadComplete, style }: PdfProps) => (
  <WebView source={{ uri }} onLoad={onLoadComplete} style={style} />
);
