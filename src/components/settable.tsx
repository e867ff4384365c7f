import { type ReactNode, createContext, useContext } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { mayControl } from '@/data/device/access';
import { useTracked } from '@/db/core';

const IsFixed = createContext(false);

/** Whether people may only look at what stands here. */
export const useIsFixed = (): boolean => useContext(IsFixed);

interface SettableProps {
  readonly device: DeviceRecord;
  readonly children: ReactNode;
}

/** What is set of a device. Who may only look at it sees the same, but nothing there can be pressed or changed. */
export function Settable({ device, children }: SettableProps) {
  const isFixed = useTracked(() => !mayControl(device));
  return <IsFixed value={isFixed}>{children}</IsFixed>;
}
