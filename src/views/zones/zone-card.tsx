/*
 * Draws one zone as a card that either opens the zone's details or, while people are choosing
 * zones, also carries a button to add or remove it. Whether isActive is undefined, true or false
 * decides between these: undefined shows the signs in the corner, the other two put the button
 * there. Water level and signs are tracked in the store, so the card can follow them although memo
 * skips renders with unchanged props.
 */
import type { DeviceRecord, Zone } from '@/schema/device';
import { Icon, Pressable, Text, TextPart, View, ZoneImage } from '@/components/core';
import { addZones, currentWaterLevel, isSoilTold } from '@/data/zones';
import { isSmartAccessoryConnected, zoneName, zoneNumberName, zoneSerialNumber } from '@/data/device';
import { Circle } from '@/components/svg';
import { memo } from 'react';
import { navigate } from '@/lib/navigation';
import { signsOf } from './signs';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

export interface ZoneCardProps {
  readonly device: DeviceRecord;
  readonly zone: Zone;
  /** The cloud has it, so there is something to look at. */
  readonly isSaved: boolean;
  /** Whether this is one of the zones that people choose; undefined while they don't. */
  readonly isActive?: boolean | undefined;
  /**
   * Called for the remove button alone, which shows when isActive is true. If it is left out,
   * pressing that button does nothing; adding goes straight to addZones.
   */
  readonly onRemove?: ((zone: Zone) => void) | undefined;
}

/** What the module that drives the zone is, where there is one. */
function Accessory({ device, zone }: Pick<ZoneCardProps, 'device' | 'zone'>) {
  const t = useT();
  const serialNumber = zoneSerialNumber(device, zone.station);
  // No serial number means no module to tell of, so the warning about a lost connection can't
  // appear for such a zone either.
  if (serialNumber === undefined) return null;
  return (
    <>
      <Text style="caption">{t('zone.serial-number', serialNumber)}</Text>
      {!isSmartAccessoryConnected(device, zone.station) && (
        <Text style={['pill', 'bg-alarm-ground', 'text-alarm', 'align-self-start']}>
          {t('device-details.smart-accessory-config.module-disconnected')}
        </Text>
      )}
    </>
  );
}

/**
 * Lies beside the card's own Pressable and not inside it, so that choosing a zone doesn't open its
 * details as well.
 */
function ChoiceButton({ device, zone, isActive = false, onRemove }: ZoneCardProps) {
  const t = useT();
  return (
    <Pressable
      logId={isActive ? 'remove-zone' : 'add-zone'}
      accessibilityLabel={t(isActive ? 'remove-format' : 'zone.add', zoneNumberName(device, zone))}
      fades
      onPress={() => (isActive ? onRemove?.(zone) : addZones([zone]))}
      style={['absolute', 'center-center', { top: 0, end: 0, width: 52, height: 52 }]}
    >
      <Circle
        size={34}
        icon={isActive ? 'close' : 'plus'}
        style={isActive ? ['bg-card', 'text-alarm'] : ['bg-sun', 'text-ink']}
      />
    </Pressable>
  );
}

/** One zone of the garden: its picture, its name and how wet its soil is. */
export const ZoneCard = memo((props: ZoneCardProps) => {
  const { device, zone, isSaved, isActive } = props;
  const t = useT();
  const level = useTracked(() => currentWaterLevel(device, zone));
  const signs = useTracked(() => signsOf(device, zone));
  // Only an explicit false hides the moisture: a zone that is offered but not chosen goes without
  // it, while undefined and true both let it show.
  const showsMoisture = isSaved && isActive !== false && isSoilTold(zone);
  // An unknown level is drawn as a dash, but the label below leaves it out, so that nobody has a
  // bare dash read to them. A level of 0 is known and is shown.
  const moisture = level === undefined ? '–' : t('percent-format', level);
  // Stands for the whole card when it is read aloud, such as the zone's name, its moisture and
  // then its signs, parted by commas. The signs are named here even while zones are being chosen
  // and their icons are hidden, which is why the icons have empty labels of their own.
  const label = [
    zoneNumberName(device, zone),
    ...(showsMoisture && level !== undefined ? [`${t('zone.soil-moisture')} ${moisture}`] : []),
    ...signs.map(({ text }) => t(text)),
  ].join(', ');

  return (
    <View style={['flex-1', 'bg-card', 'r-16', 'shadow', isActive === false && { opacity: 0.75 }]}>
      <Pressable
        logId={`ZoneCard-${zone.station}`}
        accessibilityLabel={label}
        disabled={!isSaved}
        onPress={() => navigate('zones.zone-details', { device_id: device.id, station: zone.station })}
        style={['flex-1', 'r-16', 'overflow-hidden', 'justify-start']}
      >
        <ZoneImage device={device} zone={zone} style={{ width: '100%', height: 130, borderRadius: 0 }} />
        <View style={['p-10', { gap: 2 }]}>
          <Text numberOfLines={2} style="h2">
            {zoneName(device, zone)}
          </Text>
          {showsMoisture && (
            <Text style="text-muted">
              {t('zone.soil-moisture')} <TextPart style={['bold', 'text-text']}>{moisture}</TextPart>
            </Text>
          )}
          <Accessory device={device} zone={zone} />
        </View>
        <View style={['absolute', { top: 8, start: 8 }]}>
          <Circle size={28} style={['bg-program-a', 'text-white', 'bold']}>
            {zone.station}
          </Circle>
        </View>
        {isActive === undefined && (
          <View style={['absolute', 'row', { top: 8, end: 8, gap: 4 }]}>
            {signs.map(({ icon, color }) => (
              <Circle key={icon} size={30} style="bg-card">
                <Icon name={icon} style={[`color-${color}`, 'icon-fs-20']} accessibilityLabel="" />
              </Circle>
            ))}
          </View>
        )}
      </Pressable>
      {isActive !== undefined && <ChoiceButton {...props} />}
    </View>
  );
});
