import type { Ref } from 'react';

export interface CameraHandle {
  /** The photo as `toPhoto` makes it; undefined when the camera gives none. */
  readonly takePhoto: () => Promise<string | undefined>;
}

export interface ViewfinderProps {
  readonly ref?: Ref<CameraHandle>;
  /** Gets the text of a QR code in sight, about once a second for as long as it is there. */
  readonly onCode?: (text: string) => void;
}
