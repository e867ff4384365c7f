/*
 * Asks whether the help should be about the active device. Yes opens the help for its model, No
 * leads to the list of models. If there is no active device, or no help model for it, the list is
 * shown right away in place of the question.
 */
import { Button, DeviceImage, OutlineButton, Page, Screen, Text } from '@/components/core';
import { readActiveDevice, useTracked } from '@/db/core';
import { SelectHelpDeviceScreen } from './select-device';
import { defaultDeviceName } from '@/data/device';
import { deviceHelpModel } from '@/data/help';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';

/** Begins with the device that the person works with: most questions are about that one. */
export function HelpScreen() {
  const t = useT();
  // Tracked, so the question changes along with the active device.
  const device = useTracked(readActiveDevice);
  const model = deviceHelpModel(device);
  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render.
  if (device === undefined || model === undefined) return <SelectHelpDeviceScreen />;
  return (
    <Screen>
      <Page
        contentStyle={['justify-center', 'align-center', { gap: 20 }]}
        footer={
          <>
            <Button onPress={() => navigate('my-tavlo.help.device', { hw_match: model.hw_match })}>
              {t('yes')}
            </Button>
            <OutlineButton onPress={() => navigate('my-tavlo.help.select-device')}>{t('no')}</OutlineButton>
          </>
        }
      >
        <DeviceImage device={device} useDefaultImage style={{ width: 160, height: 160 }} />
        <Text accessibilityRole="header" style="h1">
          {t('help.core.is-this-the-device?', device.name ?? defaultDeviceName(device) ?? t('your-timer'))}
        </Text>
        <Text style={['text-muted', 'text-center']}>{t('help.core.this-is-active-device')}</Text>
      </Page>
    </Screen>
  );
}
