import type { DeviceRecord, Zone } from '@/schema/device';
import { Dialog } from '../modal/dialog';
import type { DialogButton } from '../modal/card';
import type { RunTime } from '../dials/run-time';
import { Text } from '../text';
import { View } from '../view';
import { WateringWheel } from '../dials/watering-wheel';
import { closeModal } from '@/db/core';
import { deviceIsa } from '@/models/device-models';
import { durationToMap } from '@/util/time';
import { joinPresent } from '@/util/strings';
import { localizeUnit } from '@/locales/units';
import { shortDuration } from '@/data/home/short-duration';
import { toPrecision } from '@/util/math';
import { useIsShortWindow } from '../hooks/short-window';
import { usePlaceOf } from '../modal/use-place';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { zoneTextNumberName } from '@/data/device';

interface ZoneRunTimeModalProps {
  /** The name under which `showModal` shows it. */
  readonly id: string;
  readonly device: DeviceRecord;
  /** Without a zone the time is for each of the device's zones. */
  readonly zone?: Zone;
  /**
   * The minutes that are chosen already, where the dial starts; else it starts where the device itself does when
   * somebody waters by hand.
   */
  readonly runTime?: number;
  /** What the time is for, above the name of the zone. */
  readonly header?: string;
  /** Waters right away. */
  readonly onPlay?: (minutes: number) => void;
  /** How many zones `onPlay` waters, with those that were chosen before. */
  readonly playCount?: number;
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
  runTime,
  header,
  onPlay,
  playCount = 1,
  onAddRuntime,
  onCancel = () => closeModal(id),
}: ZoneRunTimeModalProps) {
  const t = useT();
  const isShort = useIsShortWindow();
  const [time, setTime] = useState<RunTime>(() =>
    durationToMap({ minutes: runTime ?? (device.manual_preset_runtime_sec ?? 600) / 60 }, [
      'hours',
      'minutes',
      'seconds',
    ]),
  );
  const minutes = minutesOf(time);
  const flowRate = zone?.flow_data?.flow_rate_gpm;
  const [unit, volume] = localizeUnit('units/gal:l', (flowRate ?? 0) * minutes);

  const count = device.zones?.length ?? 0;
  const inAll =
    count > 1 && minutes > 0
      ? t('total-runtime', shortDuration({ seconds: Math.round(count * minutes * 60) }))
      : undefined;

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
  const name = zone === undefined ? t('all-stations') : zoneTextNumberName(device, zone);
  return (
    <Dialog
      id={id}
      title={header ?? name}
      onRequestClose={onCancel}
      buttons={[
        { label: t('cancel'), onPress: onCancel },
        ...(onAddRuntime
          ? [
              button(
                t(onPlay && runTime === undefined ? (zone === undefined ? 'add-all' : 'add') : 'done'),
                onAddRuntime,
                onPlay ? 'outline' : 'main',
              ),
            ]
          : []),
        ...(onPlay
          ? [
              button(
                playCount > 1
                  ? t('home.water-zones', t('programs.x-zones', playCount))
                  : t('home.water-manually'),
                onPlay,
                'main',
              ),
            ]
          : []),
      ]}
    >
      {header !== undefined && <Text style={['h2', 'text-center']}>{name}</Text>}
      <View style={['w-100%', 'align-self-center', isShort && { maxWidth: 200 }]}>
        <WateringWheel
          {...time}
          timeFormat={deviceIsa(device, 'device-feature/runs-seconds') ? 'hh-mm-ss' : 'hh-mm'}
          didChange={setTime}
        />
      </View>
      {flowRate !== undefined && (
        <Text style={['text-muted', 'text-center']}>
          {t('home.water-manually.estimated-volume', t(unit, toPrecision(volume, 1)))}
        </Text>
      )}
      {zone === undefined && (
        <Text style={['text-muted', 'text-center']}>
          {joinPresent([t('home.water-manually.each-zone'), inAll], ' · ')}
        </Text>
      )}
    </Dialog>
  );
}

/** Asks how long a zone shall be watered. Each time that it opens, it starts anew. */
export function ZoneRunTimeModal(props: ZoneRunTimeModalProps) {
  return usePlaceOf(props.id) === 'closed' ? null : <OpenModal {...props} />;
}
