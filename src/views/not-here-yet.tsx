import { OutlineButton, Screen, ScrollView, Text } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import { Picture } from '@/components/art/picture';
import { goBack } from '@/navigators/core';
import { readActiveDevice, useTracked } from '@/db/core';

interface NotHereYetScreenProps {
  /** What people will find here. */
  readonly text: TextKey;
  /** Home is where one comes back to, so nothing leads away from it. */
  readonly isHome?: boolean;
}

/** Stands in for every screen that is still to be built, and says so. */
export function NotHereYetScreen({ text, isHome = false }: NotHereYetScreenProps) {
  const t = useT();
  const device = useTracked(readActiveDevice);
  return (
    <Screen>
      <ScrollView contentContainerStyle={['flex-grow-1', 'center-center', 'p-20', { gap: 16 }]}>
        <Picture name="underground-sprinkler" size={160} />
        <Text accessibilityRole="header" style="h1">
          {(isHome ? device?.name : undefined) ?? t('not-here-yet')}
        </Text>
        <Text style={['base-text', 'text-center', { maxWidth: 360 }]}>{t(text)}</Text>
        {!isHome && <OutlineButton onPress={goBack}>{t('back')}</OutlineButton>}
      </ScrollView>
    </Screen>
  );
}
