import {
  PasswordField,
  SwitchField,
  Text,
  TextField,
  View,
  WifiSecTypePicker,
  useField,
  useFormHelper,
} from '@/components/core';
import { Ipv4Form } from '@/components/network/ipv4-form';
import { StepScreen } from '../../step-screen';
import type { WifiForm } from '@/schema/network';
import type { WifiSecurityType } from '@/models/wifi-security';
import { connectAp } from '@/data/onboarding/network/wifi';
import { deviceIsa } from '@/models/device-models';
import { hasWrongAddress } from '@/data/networking/ipv4';
import { lacksPassword } from '@/data/networking/wifi';
import { useRead } from '@/db/core';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** As long as a network's name can be. */
const longestName = 32;

/** A Wi-Fi that doesn't tell its name, or one that hands out no addresses. */
export function WifiAdvancedSetupScreen() {
  const t = useT();
  const device = useRead('onboarding.current-device');
  const { value: form = {}, onValueChange } = useField(
    'onboarding.step-state.network-connect.wifi-ap-advanced.ap',
  );
  const [lacking, setLacking] = useState<WifiForm>();
  const { register, focus } = useFormHelper<'password'>();
  const { ssid = '', sec_type, password, use_dhcp = true } = form;
  const isFixed = !use_dhcp && !deviceIsa(device, 'device-feature/static-ip-firmware-broken');
  const connect = () =>
    lacksPassword(form) ? setLacking(form) : void connectAp({ ...form, use_dhcp: !isFixed });
  const change = (news: WifiForm) => onValueChange({ ...form, ...news });
  return (
    <StepScreen
      question={t('onboarding.ap.connect.which-by-name')}
      next={{
        label: t('onboarding.ap.connect.connect-to-network'),
        logId: 'connect-wifi',
        disabled: ssid === '' || (isFixed && hasWrongAddress(form)),
        onPress: connect,
      }}
    >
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
        device={device && { ...device, id: device.id ?? '' }}
        value={sec_type as WifiSecurityType | undefined}
        onValueChange={next => change({ sec_type: next })}
      />
      {sec_type !== 'open' && (
        <PasswordField
          ref={register('password')}
          autoComplete="off"
          value={password}
          onValueChange={next => change({ password: next })}
          error={lacking === form ? t('onboarding.ap.connect.password-required') : undefined}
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
      {isFixed && <Ipv4Form value={form} onValueChange={onValueChange} />}
    </StepScreen>
  );
}
