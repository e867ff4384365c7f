/*
 * Shows the zones of a device as cards on pages that can be swiped, and marks those that are
 * picked. Whether a card is picked is not stored here: it is looked up in the list from the parent
 * by station number on each render. A press reports the zone with the minutes it has so far, and
 * the parent asks for new ones.
 */
import { Carousel, Icon, Pressable, Text, View, ZoneImage } from '@/components/core';
import type { DeviceRecord, Zone } from '@/schema/device';
import { zoneName, zoneTextNumberName } from '@/data/device';
import { Circle } from '@/components/svg';
import type { Picked } from './picked';
import { humanizeDuration } from '@/util/time';
import { shortDuration } from '@/data/home/short-duration';

interface ZoneCardProps {
  readonly device: DeviceRecord;
  readonly zone: Zone;
  /** For how many minutes it is picked. */
  readonly minutes: number | undefined;
  /**
   * Takes no argument, since the list below has already bound the zone or its entry to it.
   */
  readonly onPress: () => void;
}

/** How long the zone gets water; it leaves its number free. */
const PickedFor = ({ minutes }: { readonly minutes: number }) => (
  <View
    style={[
      'absolute',
      'row',
      'align-center',
      'bg-program-a',
      { top: 34, end: 8, height: 26, borderRadius: 13, paddingStart: 6, paddingEnd: 10, gap: 2 },
    ]}
  >
    <Icon name="water" style={['text-white', { fontSize: 16 }]} accessibilityLabel="" />
    <Text allowFontScaling={false} style={['fs-13', 'bold', 'text-white', 'tabular']}>
      {shortDuration({ minutes })}
    </Text>
  </View>
);

function ZoneCard({ device, zone, minutes, onPress }: ZoneCardProps) {
  // Tested against undefined and not for truth, so an entry of 0 minutes would still be marked as
  // picked.
  const isPicked = minutes !== undefined;
  // Read out in place of the separate texts on the card; for a picked zone the minutes follow in
  // full words, while the badge shows a short form. The frame of a picked card lies over
  // everything else, and lets touches through so that the card still gets the press.
  const name = zoneTextNumberName(device, zone);
  return (
    <Pressable
      logId="pick-zone"
      accessibilityLabel={isPicked ? `${name}, ${humanizeDuration({ minutes })}` : name}
      onPress={onPress}
      style={['bg-card', 'r-16', 'overflow-hidden', 'justify-start', { width: '48.5%' }]}
    >
      <ZoneImage device={device} zone={zone} style={{ width: '100%', height: 64, borderRadius: 0 }} />
      <View style={['absolute', { top: 8, start: 8 }]}>
        <Circle size={26} style={['bg-program-a', 'text-white', 'bold']}>
          {zone.station}
        </Circle>
      </View>
      {isPicked && <PickedFor minutes={minutes} />}
      <Text numberOfLines={2} style={['text', 'semibold', 'ph-10', 'pv-10']}>
        {zoneName(device, zone)}
      </Text>
      {isPicked && (
        <View pointerEvents="none" style={['absolute-fill', 'r-16', 'border-water', { borderWidth: 3 }]} />
      )}
    </Pressable>
  );
}

interface ZoneCardsProps {
  readonly device: DeviceRecord;
  readonly zones: readonly Zone[];
  readonly picked: Picked;
  /**
   * Without run_time the zone has not been picked yet; with it, the dial can start at the present
   * minutes.
   */
  readonly onPress: (entry: { readonly station: number; readonly run_time?: number }) => void;
}

/**
 * Two cards of 48.5% fit side by side, so a full page has three rows. Another number here also
 * changes the height of the page.
 */
const cardsOnPage = 6;

/** The zones, six on a page. One that is picked says for how long; a press changes that. */
export function ZoneCards({ device, zones, picked, onPress }: ZoneCardsProps) {
  // Rounding up keeps the rest on a page of its own: 13 zones give pages of 6, 6 and 1. With no
  // zones there are no pages. The order of the zones is kept as the parent gives it.
  const pages = Array.from({ length: Math.ceil(zones.length / cardsOnPage) }, (_, page) =>
    zones.slice(page * cardsOnPage, (page + 1) * cardsOnPage),
  );
  // Each page is named after its first station, so pages keep their identity as long as the zones
  // stay divided the same way. This needs station numbers that differ.
  return (
    <Carousel
      data={pages}
      keyExtractor={([first]) => `station-${first?.station}`}
      renderItem={page => (
        <View style={['row', 'wrap', 'justify-between', { rowGap: 10 }]}>
          {page.map(zone => {
            // Undefined for a zone that is not picked. The press then passes just its station,
            // while a picked one passes its whole entry: station 3 with 12 minutes opens the dial
            // at 12.
            const entry = picked.find(({ station }) => station === zone.station);
            return (
              <ZoneCard
                key={zone.station}
                device={device}
                zone={zone}
                minutes={entry?.run_time}
                onPress={() => onPress(entry ?? { station: zone.station })}
              />
            );
          })}
        </View>
      )}
    />
  );
}
