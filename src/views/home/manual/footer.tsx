/*
 * Draws the play, clear and save buttons for a screen that tells it only whether anything is
 * picked. The flag chooses the text of the play button and enables the other two; what a press
 * does is left to the callbacks.
 */
import { Button, Icon, Text, TextButton, View } from '@/components/core';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/locales/core';

interface FooterProps {
  readonly hasPicked: boolean;
  readonly onPlay: () => void;
  readonly onClear: () => void;
  readonly onSaveProgram: () => void;
}

/** What to do with the picked zones. With none picked, the button waters them all. */
export function Footer({ hasPicked, onPlay, onClear, onSaveProgram }: FooterProps) {
  const t = useT();
  // The larger of the inset and 7 is used, not their sum: an inset of 34 gives 34, and an inset of
  // 0 still leaves 7 below the buttons.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={['ph-16', 'pt-10', { gap: 4, paddingBottom: Math.max(bottom, 7) }]}>
      <Button logId="play" onPress={onPlay}>
        <View style={['row', 'align-center', { gap: 7 }]}>
          <Icon name="play" style="text-ink" accessibilityLabel="" />
          <Text style={['fs-17', 'bold', 'text-ink']}>
            {t(hasPicked ? 'home.water-manually' : 'home.water-all-zones')}
          </Text>
        </View>
      </Button>
      <View style={['row', 'justify-between']}>
        <TextButton logId="clear" disabled={!hasPicked} onPress={onClear}>
          {t('clear')}
        </TextButton>
        <TextButton logId="save-program" disabled={!hasPicked} onPress={onSaveProgram}>
          {t('programs.save-program')}
        </TextButton>
      </View>
    </View>
  );
}
