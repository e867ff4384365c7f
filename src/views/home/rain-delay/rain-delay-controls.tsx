import { OutlineButton, View } from '@/components/core';
import { closeRainChoices, openDays, openRainChoices } from './choices';
import { endRainDelay, setRainDelay } from '../commands';
import { readDevice, useRead } from '@/db/core';
import type { StyleRef } from '@/styles/theme';
import { delayKind } from '@/data/home/rain-delay';
import { isInRainDelay } from '@/data/device';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

/** In a row that wraps, two buttons share a line. */
export const besideOthers: StyleRef = { flexGrow: 1, minWidth: '40%' };

function runningDelay(deviceId: string) {
  const device = readDevice(deviceId);
  return isInRainDelay(device) ? delayKind(device) : undefined;
}

/** Holds the programs back while the weather waters, or ends that. */
export function RainDelayControls({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const isOpen = useRead('forms.home.show-rain-buttons') === true;
  const running = useNow(() => runningDelay(deviceId));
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
