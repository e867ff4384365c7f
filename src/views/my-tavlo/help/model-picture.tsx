/*
 * Draws the picture registered for a device model at the given size, or the outdoor timer when the
 * model has none.
 */
import type { DeviceModel } from '@/models/device-hierarchy';
import { Picture } from '@/components/art/picture';
import { getDeviceAttr } from '@/models/device-types';

interface ModelPictureProps {
  readonly model: DeviceModel;
  readonly size: number;
}

/** What devices of a kind look like. */
export const ModelPicture = ({ model, size }: ModelPictureProps) => (
  <Picture name={getDeviceAttr(model, 'image') ?? 'outdoor-timer'} size={size} />
);
