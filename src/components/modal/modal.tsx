import { type ReactNode, useId, useLayoutEffect } from 'react';
import { hideLayer, showLayer } from './layers';

interface ModalProps {
  readonly visible: boolean;
  /** The back button, Escape or a screen reader asks to close it. */
  readonly onRequestClose: () => void;
  readonly accessibilityLabel?: string;
  readonly children: ReactNode;
}

/** Shows its children over the whole app, wherever it stands itself: also when its screen lies under others. */
export function Modal({ visible, onRequestClose, accessibilityLabel, children }: ModalProps) {
  const id = useId();
  useLayoutEffect(() => {
    if (visible) showLayer({ id, label: accessibilityLabel, content: children, onRequestClose });
    else hideLayer(id);
  });
  useLayoutEffect(() => () => hideLayer(id), [id]);
  return null;
}
