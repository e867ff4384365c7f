/*
 * Draws one zone of the test list, with three things to press: photo, name and test. The row holds
 * no test state: entry comes in from the parent, State turns its status into a look, and toggle
 * turns the same status into dropZone or queueZones. The two must stay in step, since what State
 * shows tells people what a press will do. Presses on photo and name are handed back to the parent
 * with the station number.
 */
import { CountdownClock, Icon, Pressable, Text, View } from '@/components/core';
import { dropZone, queueZones } from '@/data/onboarding/zones/test-water';
import type { Zone } from '@/schema/device';
import { ZonePhoto } from './zone-wheel';
import type { ZoneTestEntry } from '@/schema/watering';
import { memo } from 'react';
import { useIsNarrowWindow } from '@/components/hooks/short-window';
import { useT } from '@/locales/core';

const pill = ['r-50', 'ph-16', 'center-center', { minHeight: 36 }] as const;

const Pill = ({ children }: { readonly children: string }) => (
  <View style={[pill, 'border-line', { borderWidth: 1.5 }]}>
    <Text style="semibold">{children}</Text>
  </View>
);

interface StateProps {
  readonly entry: ZoneTestEntry | undefined;
}

/** How the zone's test stands, and what a press makes of it. */
function State({ entry }: StateProps) {
  const t = useT();
  // A zone without an entry has no status and falls to the default, so an untested zone offers its
  // first test; a status not named here does the same.
  switch (entry?.status) {
    case 'testing':
      return (
        <View style={[pill, 'row', 'bg-stop', { gap: 5 }]}>
          <Text style={['semibold', 'text-white']}>{t('stop')}</Text>
          <CountdownClock end={entry['ends-at'] ?? 0} style={['semibold', 'text-white']} />
        </View>
      );
    case 'waiting':
      return <Text style={['semibold', 'text-muted']}>{t('zone-test.waiting')}</Text>;
    case 'success':
      return (
        <View style={['row', 'align-center', { gap: 5 }]}>
          <Icon name="check" style={['color-leaf', 'icon-fs-20']} accessibilityLabel="" />
          <Text style={['semibold', 'text-leaf']}>{t('zone-test.works')}</Text>
        </View>
      );
    case 'failed':
      return (
        <View style={['row', 'align-center', { gap: 5 }]}>
          <Icon name="alert-circle" style={['color-alarm', 'icon-fs-20']} accessibilityLabel="" />
          <Text style={['semibold', 'text-alarm']}>{t('zone-test.fault')}</Text>
        </View>
      );
    case 'stopped':
      return <Pill>{t('zone-test.test-again')}</Pill>;
    default:
      return <Pill>{t('zone-test.test')}</Pill>;
  }
}

/** A press takes the zone out of the test, or puts it in. */
const toggle = (station: number, entry: ZoneTestEntry | undefined): void => {
  // Failed counts as being in the test, along with waiting and testing, so a press on a faulty
  // zone drops it. With success, stopped or no entry the press queues the station, which is how a
  // zone that works can be tested once more.
  const isIn = entry !== undefined && ['waiting', 'testing', 'failed'].includes(entry.status);
  void (isIn ? dropZone(station) : queueZones([station]));
};

interface ZoneRowProps extends StateProps {
  readonly deviceId: string;
  readonly zone: Zone;
  /**
   * Takes the station, so that one function can serve all rows. memo compares props by identity: a
   * parent that makes a new function at each render would have every row drawn again.
   */
  readonly onPhoto: (station: number) => void;
  readonly onName: (station: number) => void;
}

/** With 48 of them, only what has changed is drawn. */
export const ZoneRow = memo(function ZoneRow({ deviceId, zone, entry, onPhoto, onName }: ZoneRowProps) {
  const t = useT();
  // A missing name and an empty one are treated alike: the number stands in as the title, and the
  // muted line below is left out. With a name, the number moves to that line, unless a fault takes
  // its place.
  const { station, name = '' } = zone;
  const number = t('zone-x', station);
  const isFaulty = entry?.status === 'failed';
  const isNarrow = useIsNarrowWindow();
  return (
    <View style={['row', 'align-center', 'pv-4', { gap: 12, minHeight: 60 }]}>
      <Pressable
        fades
        logId="zone-photo"
        accessibilityLabel={t('onboarding.zone-test.photo-of', number)}
        onPress={() => onPhoto(station)}
      >
        <ZonePhoto deviceId={deviceId} zone={zone} size={44} />
      </Pressable>
      <View style={['flex-1', isNarrow ? 'align-start' : ['row', 'align-center', { gap: 12 }]]}>
        <Pressable
          fades
          logId="zone-name"
          accessibilityLabel={t('zone-test.jnv.edit-name', name === '' ? number : name)}
          onPress={() => onName(station)}
          style={[!isNarrow && 'flex-1', 'justify-center', { minHeight: 44 }]}
        >
          <View style={['row', 'align-center', { gap: 8 }]}>
            <Text numberOfLines={1} style={['base-text', 'semibold', 'flex-shrink-1']}>
              {name === '' ? number : name}
            </Text>
            <Icon name="pencil" style={['icon-fs-16', 'text-muted']} accessibilityLabel="" />
          </View>
          {isFaulty ? (
            <Text style="text-alarm">{t('zone-test.check-wire')}</Text>
          ) : (
            name !== '' && <Text style="text-muted">{number}</Text>
          )}
        </Pressable>
        <Pressable
          logId={`zone-test-${station}`}
          onPress={() => toggle(station, entry)}
          style={['justify-center', { minHeight: 44 }]}
        >
          <State entry={entry} />
        </Pressable>
      </View>
    </View>
  );
});
