import { useEffect, useEffectEvent, useState } from 'react';
import { Circle } from '../circles/circle-button';
import type { IconName } from '../icons/icon';
import { Pressable } from '../pressable';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { t } from '@/locales/core';

const repeatMs = 150;

interface StepperButtonProps {
  readonly icon: IconName;
  readonly accessibilityLabel: string;
  readonly onStep: () => void;
  readonly style?: StyleRef;
}

/** Steps once when pressed, and on and on while it is held. */
function StepperButton({ icon, accessibilityLabel, onStep, style }: StepperButtonProps) {
  const [isHeld, setHeld] = useState(false);
  const step = useEffectEvent(onStep);
  useEffect(() => {
    if (!isHeld) return undefined;
    const timer = setInterval(() => step(), repeatMs);
    return () => clearInterval(timer);
  }, [isHeld]);
  return (
    <Pressable
      logId={icon}
      accessibilityLabel={accessibilityLabel}
      pressedColor="transparent"
      onPress={onStep}
      onLongPress={() => setHeld(true)}
      onPressOut={() => setHeld(false)}
      style="align-center"
    >
      <Circle icon={icon} style={['bg-selected', 'text-text', style]} />
    </Pressable>
  );
}

interface StepperButtonsProps {
  /** Both read the amount as it is, and keep it within its bounds. */
  readonly onIncrease: () => void;
  readonly onDecrease: () => void;
  /** Minus and plus, from left to right, in place of arrows up and down. */
  readonly signs?: boolean;
  readonly buttonStyle?: StyleRef;
}

/** More and less, for an amount that stands beside them. */
export const StepperButtons = ({
  onIncrease,
  onDecrease,
  signs = false,
  buttonStyle: style,
}: StepperButtonsProps) => (
  <View style={[signs ? { flexDirection: 'row-reverse' } : 'row', { gap: signs ? 20 : 10 }]}>
    <StepperButton
      icon={signs ? 'plus' : 'chevron-up'}
      accessibilityLabel={t('more')}
      onStep={onIncrease}
      style={style}
    />
    <StepperButton
      icon={signs ? 'minus' : 'chevron-down'}
      accessibilityLabel={t('less')}
      onStep={onDecrease}
      style={style}
    />
  </View>
);
