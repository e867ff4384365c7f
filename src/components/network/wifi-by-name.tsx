/*
 * Lets people type in a network by hand: its name, its security, its password and, where the
 * device can take one, a fixed address. The parent owns the form; each field reports a whole new
 * form through `change`, and `Ipv4Form` does so by itself. What is shown follows from that form
 * and the device, so a change of security or of the switch redraws the fields without any state
 * here.
 */
import type { DeviceRecord } from '@/schema/device';
import { Ipv4Form } from './ipv4-form';
import { PasswordField } from '../inputs/special-fields';
import { SwitchField } from '../inputs/switch-field';
import { Text } from '../text';
import { TextField } from '../inputs/text-field';
import { View } from '../view';
import type { WifiForm } from '@/schema/network';
import { WifiSecTypePicker } from '../pickers/wifi-sec-type-picker';
import type { WifiSecurityType } from '@/models/wifi-security';
import { deviceIsa } from '@/models/device-models';
import { hasFixedAddress } from '@/data/networking/wifi';
import { useFormHelper } from '../form-helper';
import { useT } from '@/locales/core';

/** As long as a network's name can be. */
const longestName = 32;

interface WifiByNameProps {
  /** The device that shall join it. */
  readonly device: DeviceRecord | undefined;
  readonly value: WifiForm;
  readonly onValueChange: (form: WifiForm) => void;
  /** What is wrong with the password. */
  readonly error?: string | undefined;
}

/** A Wi-Fi that doesn't tell its name, or one that hands out no addresses. */
export function WifiByName({ device, value: form, onValueChange, error }: WifiByNameProps) {
  const t = useT();
  const { register, focus } = useFormHelper<'password'>();
  // A form that lacks `use_dhcp` shows the switch as on. The default reaches the switch alone:
  // `hasFixedAddress` and `Ipv4Form` get the form as it came.
  const { sec_type, password, use_dhcp = true } = form;
  // Lays the new keys over the current form, so the others survive: `{ ssid: 'Home', password:
  // 'abc' }` with `change({ sec_type: 'open' })` gives all three keys. The password field goes,
  // but its text is there again once another security is picked.
  const change = (news: WifiForm) => onValueChange({ ...form, ...news });
  return (
    <>
      <TextField
        label={t('onboarding.ap.connect.network-ssid')}
        logId="ssid"
        autoCorrect={false}
        maxLength={longestName}
        value={form.ssid}
        onValueChange={name => change({ ssid: name })}
        onNext={() => focus('password')}
      />
      <WifiSecTypePicker
        device={device}
        value={sec_type as WifiSecurityType | undefined}
        onValueChange={next => change({ sec_type: next })}
      />
      {sec_type !== 'open' && (
        <PasswordField
          ref={register('password')}
          autoComplete="off"
          value={password}
          onValueChange={next => change({ password: next })}
          error={error}
        />
      )}
      {!deviceIsa(device, 'device-feature/static-ip-firmware-broken') && (
        <View style={['card', { gap: 8 }]}>
          <SwitchField
            label={t('onboarding.ap.connect.use-dhcp')}
            logId="use-dhcp"
            value={use_dhcp}
            onValueChange={next => change({ use_dhcp: next })}
          />
          <Text style="text-muted">{t('onboarding.ap.connect.use-dhcp-help')}</Text>
        </View>
      )}
      {hasFixedAddress(device, form) && <Ipv4Form value={form} onValueChange={onValueChange} />}
    </>
  );
}
