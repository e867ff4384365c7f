/*
 * Describes a device by its picture, name and chosen details, and leaves the layout to
 * DescriptionRow. DeviceDescription deals with a device that may be missing, then Description
 * gathers the texts, each of which is undefined or false when it is unknown or not asked for.
 * DescriptionRow drops those, so no line needs a placeholder.
 */
import { DeviceImage, type DeviceImageOptions } from './device-image';
import { fmtMac, formatAddress } from '@/util/strings';
import { DescriptionRow } from './description-row';
import type { DeviceRecord } from '@/schema/device';
import { Picture } from '../art/picture';
import { StatusIcon } from './status-icon';
import type { StyleRef } from '@/styles/theme';
import { conditionText } from '@/data/watering-status/condition';
import { defaultDeviceName } from '@/data/device';
import { deviceIsa } from '@/models/device-models';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/** What a description can show beside the picture and the name. */
export type DescriptionPart = 'is_connected_icon' | 'mac_address' | 'address' | 'num_stations' | 'status';

interface DeviceDescriptionProps {
  readonly device: DeviceRecord | undefined;
  /**
   * Decides what appears, not in which order; the order is that of the lines in Description.
   */
  readonly parts?: readonly DescriptionPart[];
  readonly image?: DeviceImageOptions;
  /** Each line says what it is. */
  readonly labeled?: boolean;
  /** This is the device that the person works with. */
  readonly active?: boolean;
  readonly style?: StyleRef;
}

/** The address, or for a flood sensor the room, which is known only with the address. */
function placeOf(device: DeviceRecord): string | undefined {
  if (device.address === undefined) return undefined;
  return deviceIsa(device, 'device-model/flood-sensor')
    ? device.location_name
    : formatAddress(device.address);
}

function Description({
  device,
  parts = [],
  image,
  labeled = false,
  active = false,
  style,
}: DeviceDescriptionProps & { readonly device: DeviceRecord }) {
  const t = useT();
  const condition = useTracked(() => conditionText(device));
  const { mac_address, num_stations, zones = [] } = device;
  // The person's own name wins, then the default for this device, then a generic word. An empty
  // string is not undefined, so it would stay as the name.
  const name = device.name ?? defaultDeviceName(device) ?? t('device.name.generic');
  const mac = mac_address === undefined ? undefined : fmtMac(mac_address);
  // The condition is a text key, translated here; without one the status line falls away.
  const status = condition === undefined ? undefined : t(condition);
  // The line needs a known num_stations on a sprinkler timer, yet it counts zones: with
  // num_stations 8 and 3 zones it says 3, and without zones 0.
  const hasZones = num_stations !== undefined && deviceIsa(device, 'device-model/sprinkler-timer');
  // The active sign and the active line follow active alone, whatever parts holds.
  return (
    <DescriptionRow
      picture={<DeviceImage device={device} {...image} />}
      sign={parts.includes('is_connected_icon') && <StatusIcon device={device} />}
      activeSign={active && <Picture name="active-device" size={24} />}
      name={labeled ? t('name-colon-format', name) : name}
      lines={[
        active && t('device-details.active-device'),
        parts.includes('mac_address') && (labeled && mac !== undefined ? t('mac-address-format', mac) : mac),
        parts.includes('address') && placeOf(device),
        parts.includes('num_stations') && hasZones && t('device-details.stations-setup', zones.length),
        parts.includes('status') &&
          (labeled && status !== undefined ? t('connected-status-colon-format', status) : status),
      ]}
      style={style}
    />
  );
}

/**
 * Draws nothing for an undefined device. The check sits outside Description so that the hooks in
 * there run on each render and can count on a device.
 */
export const DeviceDescription = ({ device, ...options }: DeviceDescriptionProps) =>
  device && <Description device={device} {...options} />;
