/*
 * Gathers the rows about a device's connection into one map from row name to component, adding its
 * own to those for firmware and networks. The rows keep no state of their own: a press opens a
 * dialog, sends a command or leads to another screen. Because the maps are spread in order, a name
 * repeated further down would replace the earlier row.
 */
import { Dialog, Row } from '@/components/core';
import { closeModal, showModal } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { connectBleAndNavTo } from '@/data/active-device/connect';
import { enableDebugOutput } from '@/data/socket/writer';
import { firmwareRows } from './firmware';
import { navigate } from '@/lib/navigation';
import { networkRows } from './networks';
import { resetConnection } from '@/data/device-settings/reset-connection';
import { useT } from '@/locales/core';

interface RowProps {
  readonly device: DeviceRecord;
}

/**
 * The row opens the dialog by this id and the dialog listens for it, so both have to use the same
 * constant.
 */
const resetModal = 'reset-connection';

function ResetConnection({ device }: RowProps) {
  const t = useT();
  // The press on the row does no more than ask; the connection is reset after people have
  // confirmed in the dialog.
  return (
    <>
      <Row
        logId="reset-connection"
        title={t('device-details.reset-device-connection')}
        onPress={() => showModal(resetModal)}
      />
      <Dialog
        id={resetModal}
        title={t('device-details.reset-device-connection')}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          { label: t('reset'), look: 'main', onPress: () => void resetConnection(device.id) },
        ]}
      >
        {t('device-details.reset-device-connection-info')}
      </Dialog>
    </>
  );
}

/**
 * This row can only switch the output on. A failed command is swallowed, so the row looks the same
 * whether the device took it or not.
 */
const DebugOutput = ({ device }: RowProps) => (
  <Row
    logId="enable-debug-output"
    title={useT()('device-details.enable-debug-output')}
    sign="none"
    onPress={() => void enableDebugOutput(device.id, true).catch(() => {})}
  />
);

const BlinkCodes = () => (
  <Row
    logId="dp41-led-blink-codes"
    title={useT()('help.led')}
    onPress={() => navigate('my-tavlo.device-detail.dp41-led-blink-codes')}
  />
);

/**
 * Takes the device as well as the route, since the Bluetooth link comes before the screen; a plain
 * navigate would skip that.
 */
const MoveToDeviceGroup = ({ device }: RowProps) => (
  <Row
    logId="move-to-device-group"
    title={useT()('device-details.move-to-device-group')}
    onPress={() => void connectBleAndNavTo(device, 'my-tavlo.device-detail.move-to-device-group')}
  />
);

/** How the device is connected. */
export const connectionRows = {
  ...firmwareRows,
  ...networkRows,
  'move-to-device-group': MoveToDeviceGroup,
  'reset-connection': ResetConnection,
  'led-blink-codes': BlinkCodes,
  'enable-debug-output': DebugOutput,
};
