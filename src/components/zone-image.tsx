import type { DeviceRecord, Zone } from '@/schema/device';
import { Image } from './image';
import { Picture } from './art/picture';
import type { StyleRef } from '@/styles/theme';
import { useRead } from '@/db/core';
import { zonePicture } from './art/zones';

/** The photo that people took of the zone, ready to be shown; undefined where there is none. */
export function useZonePhoto(deviceId: string, station: number): string | undefined {
  const data = useRead(['records', 'device-images', deviceId, 'zone-images', String(station), 'image_data']);
  return data === undefined ? undefined : photoUri(data);
}

export const photoUri = (base64: string) => `data:image/jpeg;base64,${base64}`;

interface ZoneImageProps {
  readonly device: string | Pick<DeviceRecord, 'id'>;
  readonly zone: number | Pick<Zone, 'station'>;
  readonly style?: StyleRef;
  /** What a screen reader says. Without one the picture only decorates the words beside it. */
  readonly label?: string;
}

/** The zone's photo, or a drawn corner of a garden until it has one. */
export function ZoneImage({ device, zone, style, label }: ZoneImageProps) {
  const station = typeof zone === 'number' ? zone : zone.station;
  const photo = useZonePhoto(typeof device === 'string' ? device : device.id, station);
  const look: StyleRef = ['r-10', { width: 80, height: 80 }, style];
  if (photo === undefined) return <Picture name={zonePicture(station)} crop style={look} label={label} />;
  return (
    <Image
      source={{ uri: photo }}
      accessible={label !== undefined}
      accessibilityLabel={label}
      style={['resize-cover', look]}
    />
  );
}
