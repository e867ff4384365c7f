/*
 * Lists the picked zones in the order of the array it is given, which is the order of watering.
 * The main part of a row hands the whole entry back so that its minutes can be changed, and the
 * cross hands back just the station. The list itself is changed by the parent, which then passes a
 * new one down.
 */
import { Icon, Pressable, Text, View } from '@/components/core';
import { Circle } from '@/components/svg';
import type { DeviceRecord } from '@/schema/device';
import type { Picked } from './picked';
import { humanizeDuration } from '@/util/time';
import { useT } from '@/locales/core';
import { zoneName } from '@/data/device';

interface PickedZonesProps {
  readonly device: DeviceRecord;
  /**
   * A station may stand here only once, because it serves as the React key of its row; two entries
   * for one station would clash.
   */
  readonly picked: Picked;
  /** To change how long it is watered. */
  readonly onPress: (entry: Picked[number]) => void;
  /**
   * The station number, not the position in the list, so the right zone is removed even after the
   * order has changed.
   */
  readonly onRemove: (station: number) => void;
}

/** What will be watered, one zone after another. */
export function PickedZones({ device, picked, onPress, onRemove }: PickedZonesProps) {
  const t = useT();
  return (
    <View style={['bg-card', 'r-16', 'overflow-hidden']}>
      {picked.map((entry, position) => {
        // Used twice: as the text of the row, and in the label of the cross, which would otherwise
        // not tell a screen reader which zone it leaves out.
        const name = zoneName(device, entry.station);
        return (
          <View
            key={entry.station}
            style={['row', 'align-center', position > 0 && ['border-top-1', 'border-top-line']]}
          >
            <Pressable
              logId="change-run-time"
              onPress={() => onPress(entry)}
              style={['row', 'flex-1', 'ps-16', 'pv-10', { gap: 12 }]}
            >
              <Circle size={30} style={['bg-program-a', 'text-white', 'bold']}>
                {entry.station}
              </Circle>
              <View style={['row', 'wrap', 'flex-1', 'justify-between', { columnGap: 12 }]}>
                <Text style="h2">{name}</Text>
                <Text style="text-muted">{humanizeDuration({ minutes: entry.run_time })}</Text>
              </View>
            </Pressable>
            <Pressable
              logId="remove-zone"
              fades
              accessibilityLabel={t('home.leave-out', name)}
              onPress={() => onRemove(entry.station)}
              style="align-center"
            >
              <Icon name="close" style="color-muted" accessibilityLabel="" />
            </Pressable>
          </View>
        );
      })}
    </View>
  );
}
