/*
 * Shows a zone's picture as a small tile. When the zone has a photo, the tile can be pressed,
 * carries a search sign and opens a dialog with the picture at full width; otherwise it is a plain
 * image. The tile and its dialog are linked only by the modal id.
 */
import { Dialog, Pressable, View, ZoneImage } from '@/components/core';
import { closeModal, showModal } from '@/db/core';
import { Circle } from '@/components/svg';
import type { DeviceRecord } from '@/schema/device';
import { useId } from 'react';
import { useT } from '@/locales/core';
import { useZonePhoto } from '@/components/zone-image';
import { zoneName } from '@/data/device';

interface ZonePhotoProps {
  readonly device: DeviceRecord;
  readonly station: number;
}

/**
 * Shared by the plain and the pressable tile, so the picture keeps its size when a photo is added
 * or removed.
 */
const size = { width: 64, height: 64 };

/** The zone's picture; a photo opens large, which a sign on it tells. */
export function ZonePhoto({ device, station }: ZonePhotoProps) {
  const t = useT();
  // Each mounted tile gets an id of its own, so pressing one of several photos opens its own
  // dialog and not another zone's.
  const id = `zone-photo-${useId()}`;
  const photo = useZonePhoto(device.id, station);
  // This return has to stay below the hooks, which must run in the same order with or without a
  // photo.
  if (photo === undefined) return <ZoneImage device={device} zone={station} style={size} />;
  const name = zoneName(device, station);
  return (
    <>
      <Pressable
        fades
        logId="zone-photo"
        accessibilityLabel={t('home.zone-photo', name)}
        onPress={() => showModal(id)}
      >
        <ZoneImage device={device} zone={station} style={size} />
        <View style={['absolute', { end: 4, bottom: 4 }]}>
          <Circle size={22} icon="search" style={['bg-overlay', 'text-white']} />
        </View>
      </Pressable>
      <Dialog id={id} title={name} buttons={[{ label: t('close'), onPress: closeModal }]}>
        <ZoneImage
          device={device}
          zone={station}
          label={t('home.zone-photo', name)}
          style={['ar-1', { width: '100%', height: undefined }]}
        />
      </Dialog>
    </>
  );
}
