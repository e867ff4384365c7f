/*
 * Puts two ways of watering side by side, each as a card with a picture, a text and its own
 * button. The screen passes no `next` to the step, so people go on by taking one of the ways. What
 * follows is left to `chooseSmart` and `chooseCustom`.
 */
import { Button, OutlineButton, Text, View } from '@/components/core';
import { chooseCustom, chooseSmart } from '@/data/onboarding/smart-setup/step';
import { Picture } from '@/components/art/picture';
import type { PictureName } from '@/components/art/pictures';
import type { ReactNode } from 'react';
import { StepScreen } from '../../step-screen';
import { useT } from '@/locales/core';

/**
 * What a card shows above its button.
 */
interface WayProps {
  readonly picture: PictureName;
  readonly text: string;
  /**
   * The button that takes this way. It comes from outside because the two differ: the smart one is
   * a filled button, the other only outlined.
   */
  readonly children: ReactNode;
}

/**
 * Knows nothing of the choice itself: a press is handled by the button in `children`, not by the
 * card.
 */
const Way = ({ picture, text, children }: WayProps) => (
  <View style={['card', { gap: 16 }]}>
    <View style={['row', 'align-center', { gap: 16 }]}>
      <Picture name={picture} size={84} />
      <Text style={['base-text', 'flex-1']}>{text}</Text>
    </View>
    {children}
  </View>
);

/** Whether the new timer decides by itself when to water, or people do. */
export function CustomOrSmartScreen() {
  const t = useT();
  return (
    <StepScreen question={t('onboarding.smart-setup.how-would-you-like-to-water?')}>
      <Way picture="adjusts-to-weather" text={t('onboarding.smart-setup.about-smart')}>
        <Button logId="smart" onPress={chooseSmart}>
          {t('smart-watering')}
        </Button>
      </Way>
      <Way picture="underground-sprinkler" text={t('onboarding.smart-setup.about-traditional')}>
        <OutlineButton logId="custom" onPress={chooseCustom}>
          {t('onboarding.smart-setup.traditional')}
        </OutlineButton>
      </Way>
    </StepScreen>
  );
}
