/*
 * Offers one button for the rain delay of a device: without a delay it asks for one, and during a
 * delay it ends it. That choice is asked through useNow, so it goes with the clock as well as with
 * the record. Access is tracked apart from it, and people who may only look get no button.
 */
import { readDevice, useTracked } from '@/db/core';
import { OutlineButton } from '@/components/core';
import type { StyleRef } from '@/styles/theme';
import { askForRainDelay } from '@/data/home/ask-for-delay';
import { delayKind } from '@/data/home/rain-delay';
import { endRainDelay } from '@/data/command/water';
import { isInRainDelay } from '@/data/device';
import { mayOnlyLook } from '@/data/device/access';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

/** In a row that wraps, two buttons share a line. */
export const besideOthers: StyleRef = { flexGrow: 1, minWidth: '40%' };

/**
 * Undefined means that no delay runs. Any other value becomes part of a text key: a kind "rain"
 * would give home.clear-rain-delay.
 */
function runningDelay(deviceId: string) {
  const device = readDevice(deviceId);
  return isInRainDelay(device) ? delayKind(device) : undefined;
}

/** Holds the programs back while the weather waters, or ends that. */
export function RainDelayControls({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const running = useNow(() => runningDelay(deviceId));
  const isFixed = useTracked(() => mayOnlyLook(deviceId));
  // Stands below the hooks, since React needs them in the same order at every render.
  if (isFixed) return null;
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
  return (
    <OutlineButton logId="RainDelay" containerStyle={besideOthers} style="ph-4" onPress={askForRainDelay}>
      {t('home.rain-delay')}
    </OutlineButton>
  );
}
