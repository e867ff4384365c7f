import type { DeviceRecord, Zone } from '@/schema/device';
import { Dialog } from '../modal/dialog';
import type { DialogButton } from '../modal/card';
import type { RunTime } from '../impl/svg/run-time';
import { Text } from '../text';
import { WateringWheel } from '../impl/svg/watering-wheel';
import { closeModal } from '@/db/core';
import { deviceIsa } from '@/models/device-models';
import { durationToMap } from '@/util/time';
import { usePlaceOf } from '../modal/use-place';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { zoneTextNumberName } from '@/data/device';

interface ZoneRunTimeModalProps {
  /** The name under which `showModal` shows it. */
  readonly id: string;
  readonly device: DeviceRecord;
  /** Without one the time is for each of the device's zones. */
  readonly zone?: Zone;
  /** Where the dial starts, in minutes; else where the device itself starts when somebody waters by hand. */
  readonly runTime?: number;
  /** In place of the zone's name. */
  readonly title?: string;
  /** Waters right away. */
  readonly onPlay?: (minutes: number) => void;
  /** Keeps the time for whatever it is chosen for. */
  readonly onAddRuntime?: (minutes: number) => void;
  /** Closes the dialog; it follows each choice, too. */
  readonly onCancel?: () => void;
}

const minutesOf = ({ hours, minutes, seconds }: RunTime) => hours * 60 + minutes + seconds / 60;

function OpenModal({
  id,
  device,
  zone,
  runTime = (device.manual_preset_runtime_sec ?? 600) / 60,
  title,
  onPlay,
  onAddRuntime,
  onCancel = () => closeModal(id),
}: ZoneRunTimeModalProps) {
  const t = useT();
  const [time, setTime] = useState<RunTime>(() =>
    durationToMap({ minutes: runTime }, ['hours', 'minutes', 'seconds']),
  );
  const minutes = minutesOf(time);
  const flowRate = zone?.flow_data?.flow_rate_gpm;

  const button = (label: string, choose: (chosen: number) => void, look?: DialogButton['look']) => ({
    label,
    look,
    // No time at all would water nothing.
    disabled: minutes === 0,
    onPress: () => {
      choose(minutes);
      onCancel();
    },
  });
  return (
    <Dialog
      id={id}
      title={title ?? (zone === undefined ? t('all-stations') : zoneTextNumberName(device, zone))}
      onRequestClose={onCancel}
      buttons={[
        { label: t('cancel'), onPress: onCancel },
        ...(onAddRuntime
          ? [button(t(onPlay ? 'add' : 'done'), onAddRuntime, onPlay ? 'outline' : 'main')]
          : []),
        ...(onPlay ? [button(t('home.water-manually'), onPlay, 'main')] : []),
      ]}
    >
      <WateringWheel
        {...time}
        timeFormat={deviceIsa(device, 'device-feature/runs-seconds') ? 'hh-mm-ss' : 'hh-mm'}
        didChange={setTime}
      />
      {flowRate !== undefined && (
        <Text style={['text', 'text-muted', 'text-center']}>
          {t('home.water-manually.estimated-volume', t('units/gal:l', flowRate * minutes))}
        </Text>
      )}
      {zone === undefined && (
        <Text style={['text', 'text-muted', 'text-center']}>{t('home.water-manually.each-zone')}</Text>
      )}
    </Dialog>
  );
}

/** Asks how long a zone shall be watered. Each time that it opens, it starts anew. */
export function ZoneRunTimeModal(props: ZoneRunTimeModalProps) {
  return usePlaceOf(props.id) === 'closed' ? null : <OpenModal {...props} />;
}
