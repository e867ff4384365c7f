/** The size of the window and how the phone's owner wants texts and touch areas scaled. */
export interface WindowDimensions {
  readonly width: number;
  readonly height: number;
  readonly scale: number;
  readonly fontScale: number;
  readonly 'scale-font': (size: number) => number;
  readonly 'scale-dimension': (size: number) => number;
}
