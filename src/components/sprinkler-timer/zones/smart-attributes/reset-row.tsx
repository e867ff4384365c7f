import { Text, TextButton, View } from '@/components/core';
import { useT } from '@/locales/core';

/** The way back from a figure that was set by hand. */
export function ResetRow({ onReset }: { readonly onReset: () => void }) {
  const t = useT();
  return (
    <View style={['row', 'align-center', 'justify-between', { gap: 12 }]}>
      <Text style="text-muted">{t('reset-to-default?')}</Text>
      <TextButton onPress={onReset} style={{ marginEnd: -10 }}>
        {t('reset')}
      </TextButton>
    </View>
  );
}
