/*
 * Lists zones as checkboxes and reports the full list of chosen station numbers, not just the one
 * that changed. The owner keeps that list and passes it back as `chosen`. `takenBy` locks a row
 * and gives the reason, while a zone that `isApart` picks out can still be pressed but does not
 * count among the free ones. The free zones decide whether the button above the list appears and
 * what it says.
 */
import { Icon } from '../icons/icon';
import { Picture } from '../art/picture';
import { Pressable } from '../pressable';
import { SectionTitle } from '../page/section';
import { Text } from '../text';
import { TextButton } from '../buttons/button';
import { View } from '../view';
import type { Zone } from '@/schema/device';
import { ZoneCircle } from '../status/zone-circle';
import { useT } from '@/locales/core';

/**
 * Number and name are enough, so callers need not have a whole zone at hand.
 */
type Named = Pick<Zone, 'station' | 'name'>;

/**
 * A name of nothing but blanks counts as missing, and the row falls back to one made from the
 * station number. Other names are kept as they are, outer blanks included.
 */
const nameOf = ({ name = '' }: Named) => (name.trim() === '' ? undefined : name);

interface ZoneChoiceProps {
  /**
   * Station numbers serve as React keys, so each may occur only once.
   */
  readonly zones: readonly Named[];
  readonly chosen: readonly number[];
  readonly onChange: (stations: readonly number[]) => void;
  /** By what else the zone is taken: it can't be chosen here, and people read why. */
  readonly takenBy?: (zone: Named) => string | undefined;
  /** What else people may want to know of the zone. */
  readonly note?: (zone: Named) => string | undefined;
  /** The zone is chosen only by itself: "Choose all" leaves it as it is. */
  readonly isApart?: (zone: Named) => boolean;
}

/**
 * Taken wins over chosen: a zone that is both shows the faded check, not the green one. The icon's
 * label is empty because the row itself tells screen readers its state.
 */
const Mark = ({ isChosen, isTaken }: { readonly isChosen: boolean; readonly isTaken: boolean }) =>
  isTaken || !isChosen ? (
    <Icon
      name={isTaken ? 'check-circle' : 'radio-button-off'}
      style={['text-muted', isTaken && { opacity: 0.6 }]}
      accessibilityLabel=""
    />
  ) : (
    <Picture name="green-check" size={24} />
  );

interface ZoneRowProps {
  readonly station: number;
  readonly name: string;
  readonly isTaken: boolean;
  /**
   * The reason why the zone is taken or, failing that, the note. Undefined leaves the second line
   * out.
   */
  readonly text: string | undefined;
  readonly isChosen: boolean;
  readonly isLast: boolean;
  readonly onPress: () => void;
}

function ZoneRow({ station, name, isTaken, text, isChosen, isLast, onPress }: ZoneRowProps) {
  // The lock is set twice: `disabled` stops the press, and the accessibility state lets a screen
  // reader say so.
  return (
    <View style={!isLast && 'divider'}>
      <Pressable
        logId={`zone-${station}`}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isChosen, disabled: isTaken }}
        disabled={isTaken}
        onPress={onPress}
        style={['row', 'align-center', 'pv-10', { gap: 12, minHeight: 52 }]}
      >
        <ZoneCircle station={station} />
        <View style="flex-1">
          <Text style={['base-text', 'semibold']}>{name}</Text>
          {text !== undefined && <Text style="text-muted">{text}</Text>}
        </View>
        <Mark isChosen={isChosen} isTaken={isTaken} />
      </Pressable>
    </View>
  );
}

/** Which zones something is about: a pump, a sensor, a meter, a soil. */
export function ZoneChoice({
  zones,
  chosen,
  onChange,
  takenBy = () => undefined,
  note = () => undefined,
  isApart = () => false,
}: ZoneChoiceProps) {
  const t = useT();
  const free = zones
    .filter(zone => takenBy(zone) === undefined && !isApart(zone))
    .map(({ station }) => station);
  // `every` is true for an empty list, hence the check of the length. Chosen zones that are not
  // free don't matter: with 1 and 2 free, a choice of 1, 2 and 5 counts as all.
  const isAll = free.length > 0 && free.every(station => chosen.includes(station));
  // With 1 and 4 chosen, pressing 3 reports 1, 3, 4, and pressing 4 reports 1. Both ways build a
  // new array, so the owner's list is never changed in place.
  const toggle = (station: number) =>
    onChange(
      chosen.includes(station)
        ? chosen.filter(one => one !== station)
        : [...chosen, station].toSorted((one, other) => one - other),
    );
  return (
    <View style={{ gap: 8 }}>
      <View style={['row', 'align-baseline', 'justify-between']}>
        <SectionTitle>{t('zones')}</SectionTitle>
        {free.length > 1 && (
          <TextButton logId="choose-all-zones" onPress={() => onChange(isAll ? [] : free)}>
            {t(isAll ? 'zones.choose-none' : 'zones.choose-all')}
          </TextButton>
        )}
      </View>
      <View style={['card', 'pv-0']}>
        {zones.map((zone, position) => (
          <ZoneRow
            key={zone.station}
            station={zone.station}
            name={nameOf(zone) ?? t('zone-x', zone.station)}
            isTaken={takenBy(zone) !== undefined}
            text={takenBy(zone) ?? note(zone)}
            isChosen={chosen.includes(zone.station)}
            isLast={position === zones.length - 1}
            onPress={() => toggle(zone.station)}
          />
        ))}
      </View>
    </View>
  );
}
