import { Button, OutlineButton, Text, View } from '@/components/core';
import { chooseCustom, chooseSmart } from '@/data/onboarding/smart-setup/step';
import { Picture } from '@/components/art/picture';
import type { PictureName } from '@/components/art/pictures';
import type { ReactNode } from 'react';
import { StepScreen } from '../../step-screen';
import { useT } from '@/locales/core';

interface WayProps {
  readonly picture: PictureName;
  readonly title: string;
  readonly text: string;
  readonly children: ReactNode;
}

const Way = ({ picture, title, text, children }: WayProps) => (
  <View style={['card', { gap: 16 }]}>
    <View style={['row', 'align-center', { gap: 16 }]}>
      <Picture name={picture} size={84} />
      <View style={['flex-1', { gap: 4 }]}>
        <Text accessibilityRole="header" style="h2">
          {title}
        </Text>
        <Text style="text-muted">{text}</Text>
      </View>
    </View>
    {children}
  </View>
);

/** Whether the new timer decides by itself when to water, or people do. */
export function CustomOrSmartScreen() {
  const t = useT();
  const smart = t('smart-watering');
  const custom = t('onboarding.smart-setup.traditional');
  return (
    <StepScreen question={t('onboarding.smart-setup.how-would-you-like-to-water?')}>
      <Way picture="adjusts-to-weather" title={smart} text={t('onboarding.smart-setup.about-smart')}>
        <Button logId="smart" onPress={chooseSmart}>
          {smart}
        </Button>
      </Way>
      <Way
        picture="underground-sprinkler"
        title={custom}
        text={t('onboarding.smart-setup.about-traditional')}
      >
        <OutlineButton logId="custom" onPress={chooseCustom}>
          {custom}
        </OutlineButton>
      </Way>
    </StepScreen>
  );
}
