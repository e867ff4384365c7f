/*
 * Lists who has access to a device, by level, and lets managers end it, share the linked valve or
 * go on to grant more. The screen polls authorizations and the device itself for as long as it has
 * focus, so the lists follow what the store receives. Every person brings their own dialogs,
 * opened by ids made from the authorization. People who don't own the device can also remove it
 * from here, whether or not they manage it.
 */
import {
  Checkbox,
  Dialog,
  HelpOn,
  Notice,
  OnceLoaded,
  Page,
  Row,
  Screen,
  Section,
  Text,
} from '@/components/core';
import { ValveSharingModal, valveSharingModal } from './valve-sharing-modal';
import { clearDurableInterval, setDurableInterval } from '@/lib/durable-interval';
import { closeModal, read, showModal, useRead, useTracked } from '@/db/core';
import { fetch, fetchOnce } from '@/data/fetch';
import { isOwner, mayManage } from '@/data/device/access';
import {
  levelOf,
  nameOfHolder,
  ownerOfShared,
  revokeAccess,
  shareValve,
  sharedWith,
} from '@/data/sharing/people';
import { useAttempt, useAttemptIn } from '@/components/attempt';
import type { AccessLevel } from '@/schema/routes';
import type { DeviceAuthorization } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { RemoveDevice } from './remove';
import type { RouteTable } from '@/schema/routes';
import { copyCode } from '@/data/sharing/codes';
import { isDeviceInDeroviveConfiguration } from '@/data/derovive';
import { navigate } from '@/lib/navigation';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface PersonProps {
  readonly authorization: DeviceAuthorization;
}

/** Asks first: who waters right now loses the device at once. */
function Revoke({ authorization, modal }: PersonProps & { readonly modal: string }) {
  const t = useT();
  // Neither a name nor an email means that nobody has used the code yet. The dialog then speaks of
  // the code instead of a person.
  const name = nameOfHolder(authorization) ?? authorization.user?.email;
  // The dialog closes only after access has been revoked. If revoking throws, closeModal is never
  // reached, and the dialog stays open with the notice about the failure.
  const [state, revoke] = useAttemptIn(modal, async () => {
    await revokeAccess(authorization);
    closeModal(modal);
  });
  return (
    <Dialog
      id={modal}
      title={
        name === undefined
          ? t('device-details.device-sharing.revoke-code?')
          : t('device-details.device-sharing.revoke?', name)
      }
      busy={state === 'busy'}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        {
          label: t('device-details.device-sharing.revoke-access'),
          look: 'red',
          logId: 'revoke-access',
          onPress: revoke,
        },
      ]}
    >
      {t(
        name === undefined
          ? 'device-details.device-sharing.revoke-code-info'
          : 'device-details.device-sharing.revoke-info',
      )}
      {state === 'failed' && <Notice>{t('device-details.device-sharing.not-revoked')}</Notice>}
    </Dialog>
  );
}

/** Whether they may also turn the valve that the owner has linked with the device. */
function ValveCheckbox({ authorization }: PersonProps) {
  const t = useT();
  // Only an explicit true counts. Missing abilities or a missing flag read as not shared.
  const isShared = authorization.abilities?.control_derovive === true;
  // Works as a toggle: it sends the opposite of what the authorization says now. The same function
  // therefore serves both ticking and clearing the box.
  const [state, change] = useAttempt(() => shareValve(authorization, !isShared));
  // Each person on the page renders a modal of their own. The authorization's id keeps them apart,
  // so that a press opens the one for this person alone.
  const modal = `${valveSharingModal}-${authorization.id}`;
  // While the change is under way the box already shows the wanted value: false turns to true at
  // once, and falls back if the attempt fails. Sharing is confirmed in the modal first, while
  // taking it away happens without a question.
  return (
    <>
      <Checkbox
        logId="share-valve"
        value={state === 'busy' ? !isShared : isShared}
        disabled={state === 'busy'}
        style={['pb-10', { minHeight: 44 }]}
        onValueChange={() => (isShared ? change() : showModal(modal))}
      >
        <Text style={['base-text', 'flex-1']}>{t('device-detials.device-sharing.share-derovive')}</Text>
      </Checkbox>
      {state === 'failed' && <Notice>{t('device-details.device-sharing.not-saved')}</Notice>}
      <ValveSharingModal id={modal} onConfirm={change} />
    </>
  );
}

/** Somebody who may use the device, or the code that still waits for them. */
function Person({ authorization, hasValve }: PersonProps & { readonly hasValve: boolean }) {
  const t = useT();
  const { id, user, authorization_code: code } = authorization;
  const [isCopied, setCopied] = useState(false);
  const modal = `revoke-access-${id}`;
  // Decides which row is drawn. A named person gets a plain row; without a name the row shows the
  // code, and a press copies it.
  const name = nameOfHolder(authorization) ?? user?.email;
  const ask = () => showModal(modal);
  return (
    <>
      {name === undefined ? (
        <Row
          logId="open-code"
          title={code ?? t('access-code')}
          text={t(isCopied ? 'access-code.copied' : 'device-details.device-sharing.waits-for-guest')}
          sign="none"
          onPress={() => void (code !== undefined && copyCode(code).then(setCopied))}
          onRemove={ask}
        />
      ) : (
        <Row logId="shared-with" title={name} text={user?.email} onRemove={ask} />
      )}
      {hasValve && <ValveCheckbox authorization={authorization} />}
      <Revoke authorization={authorization} modal={modal} />
    </>
  );
}

/**
 * The order here is the order of the sections. Each level is also put into text keys, such as
 * "managers" and "add-manager", so a new level needs those texts too.
 */
const levels = ['manager', 'guest'] as const satisfies readonly AccessLevel[];

/** Everybody whom the device is shared with, and the way to share it with others. */
function People({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const people = useTracked(() => sharedWith(device));
  const hasValve = useTracked(() => isDeviceInDeroviveConfiguration(device.id));
  // Both sections appear even when nobody is in them, because each ends with the row for granting
  // access. An authorization whose level is neither of the two is listed nowhere.
  return levels.map(level => (
    <Section key={level} title={t(`device-details.device-sharing.${level}s`)}>
      {people
        .filter(authorization => levelOf(authorization) === level)
        .map(authorization => (
          <Person key={authorization.id} authorization={authorization} hasValve={hasValve} />
        ))}
      <Row
        logId={`add-${level}`}
        title={t('device-details.device-sharing.grant-access')}
        accessibilityLabel={t(`device-details.device-sharing.add-${level}`)}
        sign="add"
        onPress={() =>
          navigate('my-tavlo.device-detail.device-sharing.grant-access', { 'device-id': device.id, level })
        }
      />
    </Section>
  ));
}

/**
 * Names the one interval of this screen. Setting and clearing must use the same name.
 */
const following = 'shared-with';
const followEveryMs = 10_000;

/** Somebody may use their code while the person who has made it looks on. */
function refresh(id: string, signal: AbortSignal): void {
  // Both requests carry the visit's signal, so answers still under way are given up when people
  // leave.
  const ask = () => {
    void fetch('device_authorizations', id, { signal });
    // Somebody may end the access of the person who looks on.
    void fetch('device', id, { signal });
  };
  // Asks right away, so that the first news doesn't have to wait for the interval of 10 seconds.
  ask();
  setDurableInterval(following, ask, followEveryMs);
  // The interval isn't bound to the signal by itself. Without this it would go on asking after the
  // screen has lost focus.
  signal.addEventListener('abort', () => clearDurableInterval(following), { once: true });
  // Tells whether a valve is linked with the device, which decides if the checkboxes for it
  // appear. It is asked for per user, and isn't part of the polling.
  void fetchOnce('derovive_configs', read('common.session.user_id', ''), { signal, minutes: 10 });
}

function whoseIs(t: ReturnType<typeof useT>, device: DeviceRecord): string {
  // The generic name stands in only when the device has no name at all; an empty one would be
  // kept.
  const { name = t('device.name.generic') } = device;
  if (isOwner(device)) return t('device-details.device-sharing.you-own-device', name);
  // The owner may not be known, and then the text says only that the device belongs to somebody
  // else.
  const owner = ownerOfShared(device);
  return owner === undefined
    ? t('device-details.device-sharing.not-yours', name)
    : t('device-details.device-sharing.who-owns-device', name, owner);
}

/** Who else may use the device; who doesn't decide that reads whose it is, and can give it back. */
export function DeviceSharingScreen({ id }: RouteTable['my-tavlo.device-detail.device-sharing']) {
  const t = useT();
  const device = useRead(['records', 'devices', id]);
  // Without a record all three values fall back to harmless ones, since hooks have to run before
  // it is known whether there is a device to show.
  const isManager = useTracked(() => device !== undefined && mayManage(device));
  const isOwned = useTracked(() => device !== undefined && isOwner(device));
  const whose = useTracked(() => (device === undefined ? '' : whoseIs(t, device)));
  return (
    <Screen focus={signal => refresh(id, signal)}>
      {device !== undefined && (
        <Page>
          <Text style={['base-text', 'text-muted', 'ph-4']}>{whose}</Text>
          {isManager && (
            <OnceLoaded type="device_authorizations" params={id}>
              <People device={device} />
            </OnceLoaded>
          )}
          {!isOwned && <RemoveDevice device={device} />}
          <HelpOn topic="device-sharing" />
        </Page>
      )}
    </Screen>
  );
}
