/*
 * Lists the person's valves and leads to setting up, editing or unlinking them. Focus refreshes
 * the data, and the list and its cards are tracked, so they follow what the refresh brings. A
 * valve that is set up opens its events page; another starts at the connect screen with
 * 'in-setting-up-path' on. Unlinking a valve or the whole account goes through the same
 * `UnlinkDialog`.
 */
import {
  Button,
  DeroviveDeviceDescription,
  EmptyList,
  OnceLoaded,
  OutlineButton,
  Page,
  Screen,
  SectionTitle,
  TextButton,
  View,
} from '@/components/core';
import { type DeroviveDevice, getDeroviveDevices, isDeroviveDeviceSetup, isLent } from '@/data/derovive';
import { closeModal, read, showModal, useTracked } from '@/db/core';
import { refreshDerovive, unlinkDeroviveDevice } from '@/data/derovive/config';
import { UnlinkDialog } from './unlink-dialog';
import { navigate } from '@/lib/navigation';
import { openLink } from '@/lib/open-link';
import { unlinkDeroviveAccount } from '@/data/derovive/link';
import { useT } from '@/locales/core';

const accountModal = 'unlink-derovive-account-modal';

function DeroviveDeviceCard({ valve }: { readonly valve: DeroviveDevice }) {
  const t = useT();
  const { uid } = valve;
  const isSetUp = useTracked(() => isDeroviveDeviceSetup(uid));
  // Every card mounts its own dialog, so the uid has to be in the id: uid 'a1' gives
  // 'unlink-derovive-device-modal-a1'. With a shared id, one press would address the dialogs of
  // all cards.
  const modal = `unlink-derovive-device-modal-${uid}`;
  // Edit passes this as it is; setup adds the flag that makes the later screens behave as steps.
  const params = { 'derovive-device-id': uid };
  return (
    <View style={['card', { gap: 12 }]}>
      <DeroviveDeviceDescription device={valve} parts={['address']} style="m-0" />
      {isSetUp ? (
        <>
          <Button
            logId={`EditDerovive${uid}`}
            onPress={() => navigate('my-tavlo.tavlo-account.derovive-event-devices', params)}
          >
            {t('edit')}
          </Button>
          <TextButton logId={`UnlinkDerovive${uid}`} onPress={() => showModal(modal)}>
            {t('derovive.unlink-device')}
          </TextButton>
        </>
      ) : (
        <Button
          logId={`SetupDerovive${uid}`}
          onPress={() =>
            navigate('my-tavlo.tavlo-account.derovive-connect-devices', {
              ...params,
              'in-setting-up-path': true,
            })
          }
        >
          {t('setup')}
        </Button>
      )}
      <UnlinkDialog
        id={modal}
        title={t('derovive.unlink-device')}
        text={t('derovive.remove-device-confirm')}
        logId="DeroviveDeviceUnlink"
        onConfirm={async () => {
          // The order matters: if unlinking rejects, the dialog is not closed and can show the
          // failure. Closing first would hide it.
          await unlinkDeroviveDevice(uid);
          closeModal(modal);
        }}
      />
    </View>
  );
}

function NoValves() {
  const t = useT();
  // A function, so that the store address is read at the press and not at render; `read` does not
  // subscribe, and a config that came in later would otherwise be missed.
  const store = () =>
    read(read('system.os') === 'ios' ? 'config.derovive-app-ios-url' : 'config.derovive-app-android-url', '');
  return (
    <EmptyList
      picture="water-valve"
      title={t('my-tavlo.integrations.derovive.no-devices.message.title')}
      text={t('my-tavlo.integrations.derovive.no-devices.message.text')}
    >
      <Button onPress={() => void openLink(store())}>
        {t('my-tavlo.integrations.derovive.no-devices.message.button')}
      </Button>
    </EmptyList>
  );
}

/** The person's own valves, and what each of them still needs. */
export function DeroviveLocationSetupScreen() {
  const t = useT();
  // Lent valves are dropped before the list is counted, so somebody who has nothing but lent ones
  // is shown `NoValves`.
  const valves = useTracked(() => getDeroviveDevices().filter(({ uid }) => !isLent(uid)));
  // `NoValves` sits inside `OnceLoaded` because an empty list proves nothing until the locations
  // have been fetched.
  return (
    <Screen focus={signal => void refreshDerovive(signal)}>
      <Page
        footer={
          <OutlineButton logId="UnlinkDeroviveAccount" onPress={() => showModal(accountModal)}>
            {t('derovive.unlink-account')}
          </OutlineButton>
        }
      >
        {valves.length === 0 ? (
          <OnceLoaded type="derovive_locations" params={read('common.session.user_id')}>
            <NoValves />
          </OnceLoaded>
        ) : (
          <SectionTitle>{t('my-tavlo.integrations.derovive.devices')}</SectionTitle>
        )}
        {valves.map(valve => (
          <DeroviveDeviceCard key={valve.uid} valve={valve} />
        ))}
      </Page>
      <UnlinkDialog
        id={accountModal}
        title={t('derovive.unlink-account')}
        text={t('derovive.unlink-account-info')}
        logId="DeroviveAccountUnlink"
        onConfirm={unlinkDeroviveAccount}
      />
    </Screen>
  );
}
