/*
 * Picks what stands for a device: the stored photo, the picture of its model, or an empty box when
 * the model has none. The photo comes from the store as base64 data under the device's id, the
 * model's picture from the attributes of what identify finds. With useDefaultImage the photo is
 * passed over.
 */
import type { DeviceRecord } from '@/schema/device';
import { Image } from '../image';
import { Picture } from '../art/picture';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { getDeviceAttr } from '@/models/device-types';
import { identify } from '@/models/device-models';
import { useRead } from '@/db/core';

export interface DeviceImageOptions {
  /** The picture of the model, also where there is a photo. */
  readonly useDefaultImage?: boolean;
  /**
   * Goes to whichever of the three is drawn, while containerStyle goes to the view around it.
   */
  readonly style?: StyleRef;
  readonly containerStyle?: StyleRef;
}

interface DeviceImageProps extends DeviceImageOptions {
  readonly device: DeviceRecord;
}

/**
 * A square with round corners for photo and picture, placed before the caller's style. The box for
 * a missing image doesn't get it.
 */
const size = ['w-80', 'ar-1', 'r-16', 'overflow-hidden'] as const;

/** The photo that the owner took of the device, else the picture of its model. */
export function DeviceImage({ device, useDefaultImage = false, style, containerStyle }: DeviceImageProps) {
  // Read even when useDefaultImage is set, since a hook can't be called conditionally.
  const photo = useRead(['records', 'device-images', device.id, 'device-image', 'image_data']);
  const picture = getDeviceAttr(identify(device), 'image');
  return (
    <View style={['align-center', containerStyle]}>
      {photo !== undefined && !useDefaultImage ? (
        <Image
          aria-hidden
          source={{ uri: `data:image/jpeg;base64,${photo}` }}
          style={[size, 'resize-cover', style]}
        />
      ) : picture === undefined ? (
        <View style={['image-missing', style]} />
      ) : (
        <Picture name={picture} style={[size, style]} />
      )}
    </View>
  );
}
