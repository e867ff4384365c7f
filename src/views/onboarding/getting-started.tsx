/*
 * Opens the set-up with a choice between a new device and a shared code, and lists what people
 * should have at hand. The back button for this screen is a component of its own, because it
 * doesn't simply go back one screen but picks its goal by the stored devices.
 */
import { HeaderBackButton, Icon, type IconName, Row, Section, TextButton } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import { navigate, popToTop } from '@/lib/navigation';
import { PagePicture } from '@/components/page/page-picture';
import { StepScreen } from './step-screen';
import { findOne } from '@/db/core';

/**
 * `satisfies` checks each pair against the icon and text names while `as const` keeps the exact
 * strings.
 */
const atHand = [
  ['devices', 'onboarding.at-hand.device'],
  ['bluetooth', 'onboarding.at-hand.bluetooth'],
  ['wifi', 'onboarding.at-hand.wifi'],
] as const satisfies readonly (readonly [IconName, TextKey])[];

/** Where a set-up begins: with a new device, or with a code for somebody else's. */
export function GettingStartedScreen() {
  const t = useT();
  return (
    <StepScreen
      question={t('lets-get-started')}
      why={t('onboarding.ten-minutes')}
      next={{
        label: t('onboarding.getting-started.this-is-a-new-device'),
        logId: 'new-device',
        onPress: () => navigate('onboarding.core'),
      }}
      others={
        <TextButton logId="have-a-code" onPress={() => navigate('onboarding.device-sharing')}>
          {t('onboarding.getting-started.i-have-a-code')}
        </TextButton>
      }
    >
      <PagePicture name="phone-and-timer" />
      <Section title={t('onboarding.getting-started.how-are-you-setting-this-device-up?')}>
        {atHand.map(([icon, text]) => (
          <Row
            key={text}
            left={<Icon name={icon} style="color-muted" accessibilityLabel="" />}
            title={t(text)}
          />
        ))}
      </Section>
    </StepScreen>
  );
}

/** Leads to the list of devices, or home while there is none. */
export function GettingStartedBackButton() {
  // The empty filter matches any device, so a single record is enough to lead to the list. The
  // stack is cleared before the list is opened, or the set-up screens would still lie beneath it.
  const goBack = () => {
    if (findOne('records.devices', {}) === undefined) return navigate('home.core');
    popToTop();
    navigate('my-tavlo.devices');
  };
  return <HeaderBackButton onPress={goBack} />;
}
