import { Button } from '../buttons/button';
import { SpokenText } from '../spoken';
import { View } from '../view';
import { openSettings } from '@/platform/linking';
import { useT } from '@/locales/core';

/** Stands in the place of what the camera would see, and leads to where people can allow it. */
export function CameraRefused() {
  const t = useT();
  return (
    <View style={['absolute-fill', 'center-center', 'p-20', { gap: 16 }]}>
      <SpokenText style={['text-white', 'text-center', { maxWidth: 320 }]}>{t('camera-refused')}</SpokenText>
      <Button logId="open-settings" look="outline" onPress={() => void openSettings()}>
        {t('app-settings')}
      </Button>
    </View>
  );
}
