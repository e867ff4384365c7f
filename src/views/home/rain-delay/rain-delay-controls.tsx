import { OutlineButton, View } from '@/components/core';
import { areRainChoicesShown, delayKind } from '@/data/home/rain-delay';
import { closeRainChoices, daysModal, endRainDelay, setRainDelay } from './actions';
import { read, showModal, write } from '@/db/core';
import { animateLayoutChange } from '@/components/motion';
import { isInRainDelay } from '@/data/device';
import type { StyleRef } from '@/styles/theme';
import { useAtThisSecond } from '@/data/watering-status';
import { useIsShown } from '@/components/impl/shown';
import { useT } from '@/locales/core';

interface RainDelayControlsProps {
  readonly deviceId: string;
}

/** In a row that wraps, two buttons share a line. */
export const besideOthers: StyleRef = { flexGrow: 1, minWidth: '40%' };

function openRainChoices(): void {
  write('forms.home.show-rain-buttons', true);
  animateLayoutChange();
}

/** A choice that failed is still there to be tried again. */
function openDays(): void {
  write('forms.home.rain-delay-days', read('forms.home.rain-delay-days', 2));
  showModal(daysModal);
}

/** Holds the programs back while the weather waters, or ends that. */
export function RainDelayControls({ deviceId }: RainDelayControlsProps) {
  const t = useT();
  const isShown = useIsShown();
  const device = () => read(['records', 'devices', deviceId], { id: deviceId });
  const running = useAtThisSecond(() => (isInRainDelay(device()) ? delayKind(device()) : undefined), isShown);
  const isOpen = useAtThisSecond(() => areRainChoicesShown(device()), isShown);
  if (running !== undefined) {
    return (
      <OutlineButton
        logId="RainDelay"
        containerStyle={besideOthers}
        style="ph-4"
        onPress={() => void endRainDelay(deviceId)}
      >
        {t(`home.clear-${running}-delay`)}
      </OutlineButton>
    );
  }
  const choices = [
    { label: t('home.rain-delay-12'), onPress: () => void setRainDelay(deviceId, 12) },
    { label: t('home.rain-delay-24'), onPress: () => void setRainDelay(deviceId, 24) },
    { label: t('home.rain-delay-2-plus'), onPress: openDays },
  ];
  return (
    <>
      <OutlineButton
        logId="RainDelay"
        containerStyle={besideOthers}
        style="ph-4"
        onPress={isOpen ? closeRainChoices : openRainChoices}
      >
        {t('home.rain-delay')}
      </OutlineButton>
      {isOpen && (
        <View style={['row', 'w-100%', { gap: 8 }]}>
          {choices.map(({ label, onPress }) => (
            <OutlineButton
              key={label}
              logId="RainDelay"
              containerStyle="flex-1"
              style="ph-4"
              onPress={onPress}
            >
              {label}
            </OutlineButton>
          ))}
        </View>
      )}
    </>
  );
}
