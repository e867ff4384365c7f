import type { DeviceRecord } from '@/schema/device';

interface Dp41FactoryResetModalProps {
  readonly deviceId: string;
  /** Links to the timer anew. */
  readonly onDidReset: (device: DeviceRecord) => void;
}

/** Asks to reset a hose timer that no longer answers. */
export function Dp41FactoryResetModal(_props: Dp41FactoryResetModalProps) {
  return null;
}

export function showDp41FactoryResetModal(): void {}
