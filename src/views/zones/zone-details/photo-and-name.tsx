/*
 * Draws the card with the zone's picture on top and its number and name below. Each half is
 * pressable and opens a modal that is rendered at the end of the card: the image picker hands its
 * photo to saveZonePhoto, the name dialog its text to changeZone. Both address the zone by device
 * id and station, and the card holds no draft of its own.
 */
import { Icon, Image, Pressable, Text, View, ZoneImage, useIsFixed } from '@/components/core';
import { changeZone, saveZonePhoto } from '@/data/zones';
import { zoneName, zoneTextNumber } from '@/data/device';
import { Circle } from '@/components/svg';
import { ImagePickerModal } from '@/components/modals/image-picker-modal';
import type { PartProps } from '../shown-zone';
import { ZoneNameModal } from '@/components/modals/zone-name-modal';
import { photoUri } from '@/components/zone-image';
import { showImagePickModal } from '@/components/modals/image-picker';
import { showModal } from '@/db/core';
import { useT } from '@/locales/core';
import { useWindowDimensions } from 'react-native';

/**
 * The press and the dialog have to use the same id, or showModal would open nothing.
 */
const nameModal = 'edit-zone-name';

/** What the zone looks like and what it is called; a press changes either. */
export function PhotoAndName({ device, zone }: PartProps) {
  const t = useT();
  // A window 800 high gives round(0.35 × 800) = 280. The hook renders the card again when the
  // window changes its size.
  const height = Math.round(0.35 * useWindowDimensions().height);
  const name = zoneName(device, zone);
  // When fixed, the camera, the pencil and the spoken hints about changing are left out, and the
  // labels are just the name.
  const isFixed = useIsFixed();
  // The drawn zone and the photo share this look, so the card keeps its height when image_data
  // comes or goes.
  const look = { width: '100%', height, borderRadius: 0 } as const;
  return (
    <View style={['bg-card', 'r-16', 'overflow-hidden', 'shadow']}>
      <Pressable
        logId="change-photo"
        accessibilityLabel={isFixed ? name : t('zone.change-photo')}
        onPress={() => showImagePickModal()}
      >
        {zone.image_data === undefined ? (
          <ZoneImage device={device} zone={zone} style={look} />
        ) : (
          <Image source={{ uri: photoUri(zone.image_data) }} style={['resize-cover', look]} />
        )}
        {!isFixed && (
          <View style={['absolute', { right: 12, bottom: 12 }]}>
            <Circle size={44} icon="camera" style={['bg-card', 'text-text']} />
          </View>
        )}
      </Pressable>
      <Pressable
        logId="edit-name"
        accessibilityLabel={isFixed ? name : `${name}, ${t('zone.edit-name')}`}
        onPress={() => showModal(nameModal)}
        style={['row', 'align-center', 'ph-16', 'pv-10', { gap: 12 }]}
      >
        <Circle size={30} style={['bg-program-a', 'text-white', 'bold']}>
          {zone.station}
        </Circle>
        <Text style={['flex-1', 'fs-22', 'bold']}>{name}</Text>
        {!isFixed && <Icon name="pencil" style="text-text" accessibilityLabel="" />}
      </Pressable>
      <ZoneNameModal
        id={nameModal}
        title={t('zone.edit-name')}
        number={zoneTextNumber(zone)}
        name={zone.name}
        done={t('save')}
        onName={name => changeZone({ device_id: device.id, station: zone.station }, { name })}
      />
      <ImagePickerModal
        onTakeOrSelect={photo => saveZonePhoto({ device_id: device.id, station: zone.station }, photo)}
      />
    </View>
  );
}
