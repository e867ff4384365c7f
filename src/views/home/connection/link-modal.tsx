import { BleConnectModal } from '@/components/bluetooth/ble-connect-modal';
import { connectByBluetooth } from './connect';
import { returnToCloud } from '@/data/active-device/connect';
import { useRead } from '@/db/core';

const useAskedFor = () => useRead('forms.ble-connect-modal.device-id');

interface LinkProps {
  readonly deviceId: string;
}

const Link = ({ deviceId }: LinkProps) => (
  <BleConnectModal
    deviceId={deviceId}
    onCancel={() => void returnToCloud()}
    onRetry={() => void connectByBluetooth(deviceId)}
  />
);

/** Tells at home of a link that comes about by itself: elsewhere people are busy with something else. */
export const LinkModal = ({ deviceId }: LinkProps) =>
  useAskedFor() === undefined && <Link deviceId={deviceId} />;

/** Tells of a link that people have asked for, wherever they are by then. */
export function AskedLinkModal() {
  const deviceId = useAskedFor();
  return deviceId !== undefined && <Link deviceId={deviceId} />;
}
