export interface Props {
  readonly [name: string]: unknown;
  readonly text?: string;
  readonly testID?: string;
  readonly nativeID?: string;
  readonly placeholder?: string;
  readonly accessibilityLabel?: string;
  readonly accessibilityLabelledBy?: unknown;
  readonly accessibilityState?: { readonly disabled?: boolean };
}

export interface View {
  readonly tag: number;
  readonly viewName: string;
  readonly props: Props;
  /** What React knows it by. */
  readonly instance: unknown;
  readonly children: View[];
}

/** Where a view lies in the one around it and on the screen, and how large it is. */
export interface Layout {
  readonly x: number;
  readonly y: number;
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}
