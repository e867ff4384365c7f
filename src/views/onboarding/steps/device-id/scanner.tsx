import { type LabeledDevice, parseDevices } from '@/data/onboarding/device-id/label';
import { QrCodeScanner } from '@/components/core';

interface DeviceIdScannerProps {
  /** Gets the devices on the label in sight, again and again; nothing for another code. */
  readonly onRead: (devices: readonly LabeledDevice[] | undefined) => void;
}

/** Reads the label of devices that come several in a box. */
export const DeviceIdScanner = ({ onRead }: DeviceIdScannerProps) => (
  <QrCodeScanner onRead={text => onRead(parseDevices(text))} />
);
