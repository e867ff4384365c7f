/*
 * Ties one checkbox to a setting that is stored elsewhere: `useTracked` reads it and
 * `rememberPasswords` takes each change, so nothing is kept here and no props are needed.
 */
import { rememberPasswords, remembersPasswords } from '@/data/networking/wifi';
import { Checkbox } from '../checkbox';
import { Text } from '../text';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/** Whether the phone keeps the passwords of Wi-Fi networks. */
export function RememberWifi() {
  const t = useT();
  return (
    <Checkbox logId="remember-wifi" value={useTracked(remembersPasswords)} onValueChange={rememberPasswords}>
      <Text style={['base-text', 'flex-1']}>
        {t('device-details.update-wifi-settings.remember-credentials.title')}
      </Text>
    </Checkbox>
  );
}
