/*
 * What a PDF view takes, with its style as a theme reference.
 */
import type { StyleRef } from '@/styles/theme';

export interface PdfProps {
  readonly uri: string;
  readonly onLoadComplete?: () => void;
  readonly style?: StyleRef;
}
