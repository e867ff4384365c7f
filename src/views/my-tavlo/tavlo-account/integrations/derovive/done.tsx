/*
 * Ends the setup path with a plain confirmation: it takes no params, loads and saves nothing, and
 * its button goes back to the list of valves. The events screen leads here when
 * 'in-setting-up-path' is set and the configuration has been saved.
 */
import { Button, Page, Screen, Text } from '@/components/core';
import { MovingPicture } from '@/components/art/moving-picture';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';

/** The valve is set up: from now on it looks after the water. */
export function DeroviveDoneScreen() {
  const t = useT();
  return (
    <Screen>
      <Page
        contentStyle={['justify-center', 'align-center', { gap: 20 }]}
        footer={
          <Button
            logId="DoneDerovive"
            onPress={() => navigate('my-tavlo.tavlo-account.derovive-location-setup')}
          >
            {t('done')}
          </Button>
        }
      >
        <MovingPicture name="water-valve" size={240} />
        <Text accessibilityRole="header" style="h1">
          {t('derovive.your-derovive-connected')}
        </Text>
        <Text style={['text-muted', 'text-center']}>{t('derovive.visible-in-switch-device')}</Text>
      </Page>
    </Screen>
  );
}
