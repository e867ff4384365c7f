/*
 * Lists the blink codes with their meanings, each beside a small animated light. A light steps
 * through its code's pairs of colour and duration, one timer at a time, and starts over at the
 * end. The timers run only while the screen is shown.
 */
import { type BlinkCode, blinkCodes } from '@/models/blink-codes';
import { Page, Screen, Section, Text, View } from '@/components/core';
import { useEffect, useState } from 'react';
import type { ColorName } from '@/styles/palette';
import { useIsShown } from '@/components/hooks/shown';
import { useT } from '@/locales/core';
import { useTheme } from '@/styles/core';

/**
 * Maps the light names used in the blink codes to colours of the theme, so the lights follow the
 * theme in use.
 */
const lights = {
  dark: 'track',
  green: 'leaf-fill',
  red: 'stop',
  blue: 'water-fill',
  yellow: 'sun',
} as const satisfies Readonly<Record<string, ColorName>>;

/** Plays the code for as long as people look at it. */
function Light({ code }: { readonly code: BlinkCode }) {
  const { colors } = useTheme();
  const isShown = useIsShown();
  const blinks = blinkCodes[code];
  const [step, setStep] = useState(0);
  // The step only ever grows, and the remainder brings it round: with 3 blinks, step 4 plays index
  // 1. The fallback satisfies the type checker, for which an indexed entry may be undefined.
  const [light, ms] = blinks[step % blinks.length] ?? blinks[0];
  useEffect(() => {
    // A code with one entry is a steady light and needs no timer. A hidden light stops at its step
    // and goes on from there when shown again.
    if (!isShown || blinks.length === 1) return undefined;
    const timer = setTimeout(() => setStep(step + 1), ms);
    // Runs before each next timer and on unmount, so that no two timers move the same light.
    return () => clearTimeout(timer);
  }, [isShown, blinks, step, ms]);
  return (
    <View
      aria-hidden
      style={[
        'r-50',
        'border-2',
        'border-line',
        { width: 32, height: 32, backgroundColor: colors[lights[light]] },
      ]}
    />
  );
}

/** What the light of a small hose timer says. */
export function LedBlinkCodesScreen() {
  const t = useT();
  return (
    <Screen>
      <Page>
        <Section>
          {(Object.keys(blinkCodes) as BlinkCode[]).map(code => (
            <View key={code} style={['row', 'align-center', 'pv-10', { gap: 16, minHeight: 60 }]}>
              <Light code={code} />
              <View style="flex-1">
                <Text style={['base-text', 'semibold']}>{t(`blink-codes.${code}`)}</Text>
                <Text style="text-muted">{t(`blink-codes.${code}.meaning`)}</Text>
              </View>
            </View>
          ))}
        </Section>
      </Page>
    </Screen>
  );
}
