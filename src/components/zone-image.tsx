import type { DeviceRecord, Zone } from '@/schema/device';
import { Image } from './image';
import { Picture } from './art/picture';
import type { StyleRef } from '@/styles/theme';
import { useRead } from '@/db/core';
import { zonePicture } from './art/zone-picture';

/** The photo that people took of the zone, ready to be shown; undefined where there is none. */
export function useZonePhoto(deviceId: string, station: number): string | undefined {
  const data = useRead(['records', 'device-images', deviceId, 'zone-images', String(station), 'image_data']);
  return data === undefined ? undefined : photoUri(data);
}

export const photoUri = (base64: string) => `data:image/jpeg;base64,${base64}`;

interface ZoneImageProps {
  readonly device: string | Pick<DeviceRecord, 'id'>;
  /** An edited copy shows what grows there by now. */
  readonly zone: number | Zone;
  readonly style?: StyleRef;
  /** What a screen reader says. Without one the picture only decorates the words beside it. */
  readonly label?: string;
}

/** The zone's photo or, until it has one, a drawing of what grows there. */
export function ZoneImage({ device, zone, style, label }: ZoneImageProps) {
  const deviceId = typeof device === 'string' ? device : device.id;
  const station = typeof zone === 'number' ? zone : zone.station;
  const photo = useZonePhoto(deviceId, station);
  const zones = useRead(['records', 'devices', deviceId, 'zones']);
  const known = typeof zone === 'number' ? zones?.find(one => one.station === station) : zone;
  const look: StyleRef = ['r-10', { width: 80, height: 80 }, style];
  if (photo === undefined) return <Picture name={zonePicture(known)} crop style={look} label={label} />;
  return (
    <Image
      source={{ uri: photo }}
      accessible={label !== undefined}
      accessibilityLabel={label}
      style={['resize-cover', look]}
    />
  );
}
