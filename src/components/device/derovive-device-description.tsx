/*
 * Turns a valve's record into the picture, sign, name and lines that DescriptionRow lays out. The
 * picture, name and model number are there in any case; the sign, the location and the water
 * status appear when parts asks for them. Parts that don't fit a valve, such as num_stations, have
 * no effect.
 */
import { type DeroviveDevice, isWaterOn } from '@/data/derovive';
import type { DescriptionPart } from './device-description';
import { DescriptionRow } from './description-row';
import { Picture } from '../art/picture';
import type { StyleRef } from '@/styles/theme';
import { useT } from '@/locales/core';

interface DeroviveDeviceDescriptionProps {
  readonly device: DeroviveDevice;
  readonly parts?: readonly DescriptionPart[];
  readonly pictureStyle?: StyleRef;
  readonly style?: StyleRef;
}

/** A water valve of the linked service, as devices are shown. */
export function DeroviveDeviceDescription({
  device,
  parts = [],
  pictureStyle,
  style,
}: DeroviveDeviceDescriptionProps) {
  const t = useT();
  // These defaults step in for undefined alone: a name that is an empty string would be shown as
  // it is. A missing alert_count counts as 0.
  const { uid, name = t('derovive.setup'), location, active, alert_count = 0 } = device;
  // Red takes both: active with 2 alerts gives red-alert, while 2 alerts with active false or
  // missing give green-check.
  const sign = active === true && alert_count > 0 ? 'red-alert' : 'green-check';
  return (
    <DescriptionRow
      picture={
        <Picture name="water-valve" style={['w-80', 'ar-1', 'r-16', 'overflow-hidden', pictureStyle]} />
      }
      sign={
        parts.includes('is_connected_icon') && (
          <Picture name={sign} size={24} label={t(`device-sign.${sign}`)} />
        )
      }
      name={name}
      lines={[
        t('my-tavlo.integrations.derovive.model-number', uid),
        parts.includes('address') && t('my-tavlo.integrations.derovive.location', location.name),
        parts.includes('status') &&
          t('my-tavlo.integrations.derovive.water-status', t(isWaterOn(device) ? 'on' : 'off')),
      ]}
      style={style}
    />
  );
}
