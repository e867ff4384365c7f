import type { ImageStyle, TextStyle } from 'react-native';

/** Plain style properties: those of views, texts and pictures, and those of vector drawings. */
export interface StyleMap extends TextStyle {
  readonly overflow?: 'visible' | 'hidden';
  readonly resizeMode?: ImageStyle['resizeMode'];
  readonly tintColor?: ImageStyle['tintColor'];
  readonly fill?: string;
  readonly stroke?: string;
  readonly strokeWidth?: number;
  readonly textAnchor?: 'start' | 'middle' | 'end';
  /** Which movements of a finger a browser may take to scroll; a phone asks the widget. */
  readonly touchAction?: 'none' | 'pan-y';
}

/** Names, plain properties, or a list of them where the later wins; what is missing or false adds nothing. */
export type StyleList<Name extends string> =
  | Name
  | StyleMap
  | undefined
  | null
  | false
  | readonly StyleList<Name>[];
