import type { StyleRef } from '@/styles/theme';

export interface PdfProps {
  readonly uri: string;
  readonly onLoadComplete?: () => void;
  /** The document could not be loaded, which the view says itself. */
  readonly onError?: () => void;
  readonly style?: StyleRef;
}
