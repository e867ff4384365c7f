import { OutlineButton, Screen, ScrollView, Text } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import { Picture } from '@/components/art/picture';
import { goBack } from '@/navigators/core';

interface NotHereYetScreenProps {
  /** What people will find here. */
  readonly text: TextKey;
}

/** Stands in for every screen that is still to be built, and says so. */
export function NotHereYetScreen({ text }: NotHereYetScreenProps) {
  const t = useT();
  return (
    <Screen>
      <ScrollView contentContainerStyle={['flex-grow-1', 'center-center', 'p-20', { gap: 16 }]}>
        <Picture name="underground-sprinkler" size={160} />
        <Text accessibilityRole="header" style="h1">
          {t('not-here-yet')}
        </Text>
        <Text style={['base-text', 'text-center', { maxWidth: 360 }]}>{t(text)}</Text>
        <OutlineButton onPress={goBack}>{t('back')}</OutlineButton>
      </ScrollView>
    </Screen>
  );
}
