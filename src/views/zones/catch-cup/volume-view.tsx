/*
 * Lets people set the volume of one cup by filling a drawing, either for a cup in the list or for
 * a new one. The drawing reports to local state, which feeds the large number above it. Only the
 * button at the bottom puts the value into the zone's list and goes back.
 */
import { Button, Footer, Screen, Text, View } from '@/components/core';
import { InteractableCatchCup, cupShape } from '@/components/svg';
import { changeZone, useEditedZone } from '@/data/zones';
import type { CatchCupParams } from '@/schema/routes';
import { columnStyle } from '@/components/page/column';
import { goBack } from '@/lib/navigation';
import { openZone } from '@/data/landscape';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** Where people fill a drawn cup as high as theirs. Nothing changes until they say that it is done. */
export function CatchCupVolumeViewScreen({ index, ...shown }: CatchCupParams) {
  const t = useT();
  const volumes = useEditedZone(shown)?.catch_cup_volumes ?? [];
  // Fixed at the first render, so the drawing keeps its starting level while ml moves on. A new
  // cup, or an index with no volume behind it, starts at 0.
  const [first] = useState(() => (index === undefined ? 0 : (volumes[index] ?? 0)));
  const [ml, setMl] = useState(first);
  const done = () => {
    // Builds a new list and leaves the old one untouched. From 10, 20, 30 with index 1 and 25 ml
    // comes 10, 25, 30; without an index 25 is added at the end.
    const catch_cup_volumes =
      index === undefined ? [...volumes, ml] : volumes.map((volume, at) => (at === index ? ml : volume));
    changeZone(shown, { catch_cup_volumes });
    goBack();
  };
  return (
    <Screen focus={signal => openZone(shown.device_id, shown.station, signal)}>
      <View style={[columnStyle, 'flex-1', 'ph-16', 'pt-16', 'align-center', { gap: 8 }]}>
        <Text accessibilityRole="header" style={['h1', 'flex-shrink-0']}>
          {t('catch-cup.how-much')}
        </Text>
        <Text accessibilityLiveRegion="polite" style={['display-1', 'flex-shrink-0', { fontSize: 44 }]}>
          {t('units/ml', ml)}
        </Text>
        <View style={['w-100%', { aspectRatio: cupShape, maxHeight: 520, flexShrink: 1 }]}>
          <InteractableCatchCup
            ml={first}
            didChange={setMl}
            accessibilityLabel={t('catch-cup.how-much')}
            style="h-100%"
          />
        </View>
      </View>
      <Footer>
        <Button onPress={done}>{t('done')}</Button>
      </Footer>
    </Screen>
  );
}
