import { read, useTracked } from '@/db/core';
import type { ReactNode } from 'react';

const isAnyAsked = () =>
  read('common.showing-modal') !== undefined || read('common.modal-stack', []).length > 0;

interface DialogsProps {
  readonly children: () => ReactNode;
}

/** Dialogs that wait to be shown: until one is asked for, on whichever screen, they are not even drawn closed. */
export const Dialogs = ({ children }: DialogsProps) => (useTracked(isAnyAsked) ? children() : null);
