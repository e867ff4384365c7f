import type { DeviceRecord, Zone } from '@/schema/device';
import { Carousel, Pressable, Text, View, ZoneImage } from '@/components/core';
import { zoneName, zoneTextNumberName } from '@/data/device';
import { Circle } from '@/components/svg';

interface ZoneCardProps {
  readonly device: DeviceRecord;
  readonly zone: Zone;
  readonly isPicked: boolean;
  readonly onPress: () => void;
}

function ZoneCard({ device, zone, isPicked, onPress }: ZoneCardProps) {
  return (
    <Pressable
      logId="pick-zone"
      accessibilityLabel={zoneTextNumberName(device, zone)}
      disabled={isPicked}
      onPress={onPress}
      style={[
        'bg-card',
        'r-16',
        'overflow-hidden',
        'justify-start',
        { width: '48.5%' },
        isPicked && { opacity: 0.45 },
      ]}
    >
      <ZoneImage device={device} zone={zone} style={{ width: '100%', height: 64, borderRadius: 0 }} />
      <View style={['absolute', { top: 8, left: 8 }]}>
        <Circle
          size={26}
          style={isPicked ? ['bg-track', 'text-text'] : ['bg-program-a', 'text-white', 'bold']}
        >
          {zone.station}
        </Circle>
      </View>
      <Text numberOfLines={2} style={['text', 'semibold', 'ph-10', 'pv-10']}>
        {zoneName(device, zone)}
      </Text>
    </Pressable>
  );
}

interface ZoneCardsProps {
  readonly device: DeviceRecord;
  readonly zones: readonly Zone[];
  readonly picked: readonly number[];
  readonly onPress: (station: number) => void;
}

const cardsOnPage = 6;

/** The zones, six on a page. One that is picked waits in the list below. */
export function ZoneCards({ device, zones, picked, onPress }: ZoneCardsProps) {
  const pages = Array.from({ length: Math.ceil(zones.length / cardsOnPage) }, (_, page) =>
    zones.slice(page * cardsOnPage, (page + 1) * cardsOnPage),
  );
  return (
    <Carousel
      data={pages}
      keyExtractor={([first]) => `station-${first?.station}`}
      renderItem={page => (
        <View style={['row', 'wrap', 'justify-between', { rowGap: 10 }]}>
          {page.map(zone => (
            <ZoneCard
              key={zone.station}
              device={device}
              zone={zone}
              isPicked={picked.includes(zone.station)}
              onPress={() => onPress(zone.station)}
            />
          ))}
        </View>
      )}
    />
  );
}
