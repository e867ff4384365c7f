/*
 * Picks the timers and flood sensors that a valve is linked with. Focus opens the valve's
 * configuration, and the checkboxes change it through `toggleDevice`, so the choice lives in the
 * configuration module and not in this component. Next saves and goes on to the events screen,
 * unless `disconnectedDevice` returns a device: then the warning comes first, and its "save
 * anyways" runs the same save.
 */
import {
  BusyButton,
  Checkbox,
  DeviceDescription,
  Dialog,
  Page,
  RestOfDevices,
  Screen,
  Section,
  Text,
  View,
} from '@/components/core';
import { closeModal, read, showModal, useTracked } from '@/db/core';
import {
  disconnectedDevice,
  forgetChoice,
  isDeviceLinked,
  openDeroviveConfig,
  saveConfiguration,
  toggleDevice,
} from '@/data/derovive/config';
import type { DeviceRecord } from '@/schema/device';
import type { RouteTable } from '@/schema/routes';
import { defaultDeviceName } from '@/data/device';
import { navigate } from '@/lib/navigation';
import { useAttempt } from '@/components/attempt';
import { useT } from '@/locales/core';
import { useValveName } from './valve-name';

const warning = 'derovive-warning-selected-timer-not-connected';

/** Timers before flood sensors, and the same models together. */
const readCandidates = (): readonly DeviceRecord[] =>
  Object.values(read('records.devices', {}))
    .filter(({ type }) => type === 'sprinkler_timer' || type === 'flood_sensor')
    .toSorted((one, other) => (one.hardware_version ?? '').localeCompare(other.hardware_version ?? ''));

/**
 * An unnamed device is read out by its default name; the last fallback keeps the label a string.
 */
function Candidate({ device }: { readonly device: DeviceRecord }) {
  // Taken from the configuration rather than held here, so the tick follows both a press and a
  // configuration that loads later.
  const isChosen = useTracked(() => isDeviceLinked(device.id));
  return (
    <View style={['row', 'align-center']}>
      <DeviceDescription
        device={device}
        parts={['address', 'is_connected_icon']}
        image={{ style: { width: 56, height: 56 } }}
        style={['mh-0', 'flex-1']}
      />
      <Checkbox
        accessibilityLabel={device.name ?? defaultDeviceName(device) ?? ''}
        value={isChosen}
        onValueChange={value => toggleDevice(device, value)}
      />
    </View>
  );
}

type Params = RouteTable['my-tavlo.tavlo-account.derovive-connect-devices'];

/** Which of the person's devices a valve goes by. */
export function DeroviveConnectDevicesScreen(params: Params) {
  const t = useT();
  const valveId = params['derovive-device-id'];
  const candidates = useTracked(readCandidates);
  const valveName = useValveName();
  const [state, save] = useAttempt(async signal => {
    // Closed before the save starts, so that the busy Next button is no longer behind the warning.
    closeModal(warning);
    const isSaved = await saveConfiguration();
    // An unsaved choice keeps the person here. The signal is checked after the wait, since
    // navigating once the attempt is aborted would pull them away from wherever they are by then.
    // `params` goes on whole: with 'in-setting-up-path' in it the events screen leads to the done
    // screen, without it to the valve's own page.
    if (isSaved && !signal.aborted) navigate('my-tavlo.tavlo-account.derovive-event-devices', params);
  });

  // The choice is forgotten on removal and not on blur, so losing focus to the next screen does
  // not by itself drop it.
  return (
    <Screen focus={signal => void openDeroviveConfig(valveId, signal)} beforeRemove={forgetChoice}>
      <Page
        footer={
          <BusyButton
            logId="NextDeroviveSetup"
            busy={state === 'busy'}
            onPress={() => (disconnectedDevice() === undefined ? save() : showModal(warning))}
          >
            {t('next')}
          </BusyButton>
        }
      >
        <View style={{ gap: 4 }}>
          <Text accessibilityRole="header" style="h1">
            {t('my-tavlo.integrations.derovive.select-devices-to-connect')}
          </Text>
          <Text style={['text-muted', 'text-center']}>{valveName}</Text>
        </View>
        <Section>
          {candidates.map(device => (
            <Candidate key={device.id} device={device} />
          ))}
        </Section>
        <RestOfDevices />
      </Page>
      <Dialog
        id={warning}
        title={t('derovive.warnings.timer-not-connected-title')}
        buttons={[
          { label: t('save-anyways'), onPress: save },
          { label: t('cancel'), look: 'main', onPress: closeModal },
        ]}
      >
        {t('derovive.warnings.timer-not-connected-message')}
      </Dialog>
    </Screen>
  );
}
