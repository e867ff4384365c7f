/*
 * Offers the security types that securityTypesFor gives for the device, with their names
 * translated. While value is undefined, Picker shows wpa2 and also reports it through
 * onValueChange, so the parent gets a choice without any press.
 */
import { type WifiSecurityType, securityTypesFor } from '@/models/wifi-security';
import type { DeviceRecord } from '@/schema/device';
import { Picker } from './picker';
import { useT } from '@/locales/core';

interface WifiSecTypePickerProps {
  /** The device that shall join the network. */
  readonly device: DeviceRecord | undefined;
  readonly value: WifiSecurityType | undefined;
  readonly onValueChange: (value: WifiSecurityType) => void;
}

export function WifiSecTypePicker({ device, ...props }: WifiSecTypePickerProps) {
  const t = useT();
  return (
    <Picker
      {...props}
      label={t('onboarding.ap.connect.security')}
      defaultValue="wpa2"
      items={securityTypesFor(device).map(({ value, name }) => ({ value, label: t(name) }))}
    />
  );
}
