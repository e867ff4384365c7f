/*
 * Serves two uses of one route, told apart by 'in-setting-up-path': a step of the setup with a
 * Next button, and the page of a valve with its water switch and an edit button. Focus opens the
 * configuration, the linked devices are read from its form, and the switches write back through
 * `switchEvent`. Saving happens on blur and before the footer button moves on. For a lent valve
 * the switches are disabled, and its page has no edit button.
 */
import {
  BusyButton,
  DeviceDescription,
  OnceLoaded,
  OutlineButton,
  Page,
  Screen,
  SectionTitle,
  SwitchField,
  Text,
  View,
} from '@/components/core';
import { type ValveEvent, eventsOf } from '@/data/derovive/events';
import { openDeroviveConfig, saveConfiguration, switchEvent } from '@/data/derovive/config';
import { useRead, useTracked } from '@/db/core';
import type { DeroviveLinkedDevice } from '@/schema/derovive';
import { DeroviveWaterSwitch } from './water-switch';
import { Picture } from '@/components/art/picture';
import type { RouteTable } from '@/schema/routes';
import type { TextKey } from '@/locales/core';
import { fetchOnce } from '@/data/fetch';
import { isLent } from '@/data/derovive';
import { navigate } from '@/lib/navigation';
import { useAttempt } from '@/components/attempt';
import { useEffect } from 'react';
import { useT } from '@/locales/core';
import { useValveName } from './valve-name';

/**
 * `satisfies` makes the type check fail when a `ValveEvent` has no label. Which of these switches
 * a device gets is up to `eventsOf`.
 */
const labels = {
  flood_alert: 'derovive.shutoff-on-flood-alert',
  valve_shutoff_failure: 'derovive.shutoff-on-water-failure',
  off_mode_on_shutoff: 'derovive.off-mode-on-shutoff',
} as const satisfies Readonly<Record<ValveEvent, TextKey>>;

/** Says that a linked device could not be fetched. One that the person may not see keeps its rules, out of sight. */
function UnseenDevice({ id }: { readonly id: string }) {
  // Once the record is in the store, `LinkedDevice` shows the card in place of this. `void`
  // matters: React takes what an effect returns for its cleanup, and a promise is none.
  useEffect(() => void fetchOnce('device', id), [id]);
  return <OnceLoaded type="device" params={id} />;
}

interface LinkedDeviceProps {
  readonly linked: DeroviveLinkedDevice;
  readonly isFixed: boolean;
}

/** A device that the valve goes by. */
function LinkedDevice({ linked, isFixed }: LinkedDeviceProps) {
  const t = useT();
  const { device_id } = linked;
  // The rules come from the valve's configuration and the description from the device records, so
  // a link can be known before, or without, its device.
  const device = useRead(['records', 'devices', device_id]);
  // Must stay below the hooks, since their order may not change between renders.
  if (device === undefined) return <UnseenDevice id={device_id} />;
  return (
    <View style={['card', 'pv-4']}>
      <DeviceDescription
        device={device}
        parts={['is_connected_icon']}
        image={{ style: { width: 56, height: 56 } }}
        style="mh-0"
      />
      {eventsOf(device).map(event => (
        <SwitchField
          key={event}
          label={t(labels[event])}
          value={linked[event]}
          disabled={isFixed}
          onValueChange={isOn => switchEvent(device_id, event, isOn)}
        />
      ))}
    </View>
  );
}

/**
 * Used outside the setup path, so the water switch is not offered while the valve is still being
 * set up.
 */
function ValveHeader({ valveId }: { readonly valveId: string }) {
  return (
    <>
      <View style={['align-center', { gap: 8 }]}>
        <Picture name="water-valve" size={112} />
        <Text accessibilityRole="header" style="h1">
          {useValveName()}
        </Text>
      </View>
      <DeroviveWaterSwitch valveId={valveId} />
    </>
  );
}

type Params = RouteTable['my-tavlo.tavlo-account.derovive-event-devices'];

/** What has to happen for a valve to shut the water off; and, once it is set up, the valve itself. */
export function DeroviveEventDevicesScreen(params: Params) {
  const t = useT();
  // A missing flag means the valve's own page. The list of valves sets it for a valve that is not
  // set up, and the connect screen passes it on.
  const { 'derovive-device-id': valveId, 'in-setting-up-path': isNew = false } = params;
  const devices = useRead('forms.my-tavlo.derovive-config.data.devices') ?? [];
  const isFixed = useTracked(() => isLent(valveId));
  const valveName = useValveName();
  // Both footer buttons run this. If the save gives false, or the attempt is aborted meanwhile,
  // the person is not moved on.
  const [state, finish] = useAttempt(async signal => {
    const isSaved = await saveConfiguration();
    if (!isSaved || signal.aborted) return;
    // Edit leaves the flag out on purpose: the connect screen hands its params back, so Next there
    // returns to this page and not to the done screen.
    if (isNew) navigate('my-tavlo.tavlo-account.derovive-done');
    else navigate('my-tavlo.tavlo-account.derovive-connect-devices', { 'derovive-device-id': valveId });
  });

  // Saving on blur covers those who leave without the footer button. After `finish` it comes on
  // top of the save just made, so `saveConfiguration` has to bear being called twice in a row.
  return (
    <Screen focus={signal => void openDeroviveConfig(valveId, signal)} blur={() => void saveConfiguration()}>
      <Page
        footer={
          isNew ? (
            <BusyButton logId="NextDeroviveSetup" busy={state === 'busy'} onPress={finish}>
              {t('next')}
            </BusyButton>
          ) : (
            !isFixed && (
              <OutlineButton logId="EditDeroviveSetup" onPress={finish}>
                {t('my-tavlo.integrations.derovive.edit')}
              </OutlineButton>
            )
          )
        }
      >
        {isNew ? (
          <View style={{ gap: 4 }}>
            <Text accessibilityRole="header" style="h1">
              {t('derovive.trigger-events')}
            </Text>
            <Text style={['text-muted', 'text-center']}>{valveName}</Text>
          </View>
        ) : (
          <>
            <ValveHeader valveId={valveId} />
            <SectionTitle>{t('my-tavlo.integrations.derovive.devices-events')}</SectionTitle>
          </>
        )}
        {devices.length === 0 && <Text style="ph-4">{t('derovive.no-devices')}</Text>}
        {devices.map(linked => (
          <LinkedDevice key={linked.device_id} linked={linked} isFixed={isFixed} />
        ))}
      </Page>
    </Screen>
  );
}
