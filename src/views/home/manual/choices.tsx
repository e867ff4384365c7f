/*
 * Offers what can be done with the picked zones: water them, clear them or save them as a program.
 * It keeps no state: the list comes from the parent, and each press goes back to it through a
 * callback. The play button stays enabled with nothing picked, since it then stands for all zones,
 * while the other two need at least one.
 */
import { Button, Icon, Text, TextButton, View } from '@/components/core';
import { type t, useT } from '@/locales/core';
import type { Picked } from './picked';
import { humanizeDuration } from '@/util/time';

interface ChoicesProps {
  readonly picked: Picked;
  readonly onPlay: () => void;
  readonly onClear: () => void;
  readonly onSaveProgram: () => void;
}

/** "Water 2 zones, 30 minutes"; with none picked it is all of them. */
function playText(picked: Picked, text: typeof t): string {
  if (picked.length === 0) return text('home.water-all-zones');
  const zones = picked.length === 1 ? text('programs.one-zone') : text('programs.x-zones', picked.length);
  // Zones run one after another, so their minutes add up: 10 and 20 give two zones and 30 minutes.
  const minutes = picked.reduce((sum, { run_time }) => sum + run_time, 0);
  return `${text('home.water-zones', zones)}, ${humanizeDuration({ minutes })}`;
}

/** What to do with the picked zones. The button says what will happen. */
export function Choices({ picked, onPlay, onClear, onSaveProgram }: ChoicesProps) {
  const t = useT();
  const hasPicked = picked.length > 0;
  return (
    <View style={{ gap: 4, marginBottom: -10 }}>
      <Button logId="play" onPress={onPlay}>
        <View style={['row', 'align-center', { gap: 7 }]}>
          <Icon name="play" style="text-ink" accessibilityLabel="" />
          <Text style={['flex-shrink-1', 'fs-17', 'bold', 'text-ink', 'text-center']}>
            {playText(picked, t)}
          </Text>
        </View>
      </Button>
      <View style={['row', 'wrap', 'justify-between']}>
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
