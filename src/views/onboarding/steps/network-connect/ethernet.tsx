/*
 * Covers the cable connection in two screens. The first reports success and either ends the
 * `network-connect` step or leads to the second, where a fixed address is typed. That form is kept
 * under the step state of the database rather than in the component, and goes to `connectEthernet`
 * once `hasWrongAddress` has nothing against it.
 */
import { Icon, Row, Section, TextButton, View, useField } from '@/components/core';
import { Ipv4Form } from '@/components/network/ipv4-form';
import { PagePicture } from '@/components/page/page-picture';
import { StepScreen } from '../../step-screen';
import { connectEthernet } from '@/data/onboarding/network/ethernet';
import { hasWrongAddress } from '@/data/networking/ipv4';
import { navigate } from '@/lib/navigation';
import { nextStep } from '@/data/onboarding/runner';
import { useT } from '@/locales/core';

/** Says that the device is online through its cable. */
export function EthernetSuccessScreen() {
  // Nothing is read or checked here: the screen states the connection as a fact, so it should be
  // opened only once the cable is known to work.
  const t = useT();
  return (
    <StepScreen
      question={t('onboarding.network-connect.jnv.successful-ethernet-conection.title')}
      why={t('onboarding.network-connect.jnv.successful-ethernet-conection.body')}
      next={{ label: t('next'), onPress: () => void nextStep('network-connect') }}
      others={
        <TextButton
          logId="fixed-address"
          onPress={() => navigate('onboarding.network-connect.ethernet-advanced-setup')}
        >
          {t('onboarding.network-connect.configure-ip-address')}
        </TextButton>
      }
    >
      <PagePicture name="network-cable" />
      <Section>
        <Row
          left={<Icon name="ethernet" accessibilityLabel="" />}
          title={t('onboarding.network-connect.ethernet-nav-title')}
          text={t('connected')}
          right={<Icon name="check-circle" style="color-leaf" accessibilityLabel="" />}
        />
      </Section>
    </StepScreen>
  );
}

/** A fixed address, for networks that hand out none. */
export function EthernetAdvancedSetupScreen() {
  const t = useT();
  // Before anything is typed the field has no value, and an empty object stands in for it. The
  // form and the check can then both work without asking for undefined.
  const { value: config = {}, onValueChange } = useField(
    'onboarding.step-state.network-connect.ethernet-advanced',
  );
  return (
    <StepScreen
      question={t('onboarding.network-connect.ethernet.address-question')}
      why={t('onboarding.network-connect.ethernet.address-why')}
      next={{
        label: t('onboarding.ap.connect.connect-to-network'),
        logId: 'connect-ethernet',
        disabled: hasWrongAddress(config),
        // Sends the same `config` that `disabled` was computed from in this render. Whether an
        // empty form may be sent is up to `hasWrongAddress` alone.
        onPress: () => void connectEthernet(config),
      }}
    >
      <View style={{ gap: 16 }}>
        <Ipv4Form value={config} onValueChange={onValueChange} />
      </View>
    </StepScreen>
  );
}
