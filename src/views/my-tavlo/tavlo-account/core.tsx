/*
 * Lays out the account screen over one form, kept at `forms.my-tavlo.tavlo-account.data`. Focus
 * calls `loadAccount` with a signal, the fields go through `useField` by path, and blur hands the
 * form to `accountForm.save`. The integration sections read the same form, so what is chosen in
 * them leaves with the same save. The two modals stand beside the page and are opened by
 * `showDeleteModal` and `showLogoutModal`.
 */
import { DeleteAccountModals, showDeleteModal } from './delete-account';
import { LogoutModal, showLogoutModal } from '@/views/modals/logout-modal';
import {
  OutlineButton,
  Page,
  Row,
  Screen,
  Section,
  SegmentedControl,
  Text,
  TextField,
  View,
  useField,
  useFormHelper,
} from '@/components/core';
import { accountForm, loadAccount } from '@/data/account';
import { Assistants } from './integrations/assistants';
import { ChangePasswordRow } from './password';
import { FlumeIntegrationView } from './integrations/flume';
import { LinkDeroviveView } from './integrations/derovive/link-view';
import { eula } from '@/views/html/eula';
import { gdpr } from '@/views/session/html/gdpr';
import { navigate } from '@/lib/navigation';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/**
 * The first field's `onNext` moves the focus to the second. The key given to `focus` must be the
 * one passed to `register`, and the type parameter holds both calls to it.
 */
function UserName() {
  const t = useT();
  const { register, focus } = useFormHelper<'last-name'>();
  const shared = { autoCapitalize: 'words', containerStyle: 'flex-1' } as const;
  return (
    <View style={['row', { gap: 12 }]}>
      <TextField
        {...shared}
        {...useField('forms.my-tavlo.tavlo-account.data.first_name')}
        label={t('first-name')}
        autoComplete="given-name"
        onNext={() => focus('last-name')}
      />
      <TextField
        {...shared}
        {...useField('forms.my-tavlo.tavlo-account.data.last_name')}
        ref={register('last-name')}
        label={t('last-name')}
        autoComplete="family-name"
      />
    </View>
  );
}

/**
 * The order gives the segments their index: pressing segment 1 writes 'metric'. The same words are
 * stored in the form and used as translation keys, so renaming one changes all three.
 */
const unitSystems = ['imperial', 'metric'] as const;

function Units() {
  const t = useT();
  // Units that are undefined show as imperial. The default is for display and is not written to
  // the form; a press on a segment does that.
  const { value = 'imperial', onValueChange } = useField(
    'forms.my-tavlo.tavlo-account.data.preferences.units',
  );
  // The control widens with the person's text size, so that its labels still fit: 200 at scale 1,
  // 300 at 1.5. An unknown scale counts as 1.
  const fontScale = useRead('system.dimensions.fontScale') ?? 1;
  return (
    <View style={['row', 'wrap', 'align-center', 'pv-6', { columnGap: 12, rowGap: 6, minHeight: 52 }]}>
      <Text style={['base-text', { flexGrow: 1 }]}>{t('units')}</Text>
      <SegmentedControl
        logId="units"
        style={{ width: 200 * fontScale }}
        values={unitSystems.map(name => t(name))}
        selectedIndex={unitSystems.indexOf(value)}
        onTabPress={index => onValueChange(unitSystems[index])}
      />
    </View>
  );
}

/** The person: their name, how they measure, whom they let in, and the way out. What they change is saved as they leave. */
export function TavloAccountScreen() {
  const t = useT();
  // Read and not bound to a field: the address is shown here but cannot be edited in this form.
  const email = useRead('forms.my-tavlo.tavlo-account.data.email');
  // `void` drops both promises, so the screen waits for neither the load nor the save. `eula()`
  // and `gdpr()` run inside the press handlers, so their HTML is not built on render.
  return (
    <Screen focus={signal => void loadAccount(signal)} blur={() => void accountForm.save()}>
      <Page>
        <UserName />
        <Section>
          <Row title={t('email')} value={email} />
          <ChangePasswordRow />
        </Section>
        <TextField
          {...useField('forms.my-tavlo.tavlo-account.data.business_name')}
          label={t('business-name')}
          autoCapitalize="words"
          autoComplete="organization"
        />
        <Section title={t('my-tavlo.account-settings.measures')}>
          <Units />
        </Section>
        <Assistants />
        <FlumeIntegrationView />
        <LinkDeroviveView />
        <Section title={t('my-tavlo.account-settings.agreements')}>
          <Row
            title={t('my-tavlo.account-settings.terms-of-service')}
            onPress={() =>
              navigate('my-tavlo.html-screen', {
                html: eula(),
                title: t('my-tavlo.account-settings.terms-of-service'),
              })
            }
          />
          <Row
            title={t('my-tavlo.account-settings.privacy-policy')}
            onPress={() =>
              navigate('my-tavlo.html-screen', {
                html: gdpr(),
                title: t('my-tavlo.account-settings.privacy-policy'),
              })
            }
          />
          <Row title={t('my-tavlo.account-settings.delete-account')} onPress={showDeleteModal} />
        </Section>
        <OutlineButton logId="LogOut" onPress={showLogoutModal}>
          {t('log-out')}
        </OutlineButton>
      </Page>
      <LogoutModal />
      <DeleteAccountModals />
    </Screen>
  );
}
