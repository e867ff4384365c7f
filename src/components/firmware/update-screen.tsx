/*
 * Shows a firmware update on one screen, with UpdateProgress in the page and a footer whose
 * buttons depend on the look that useUpdate gives. UpdateScreen and Footer each call useUpdate
 * with the same deviceId instead of passing the update down. Retrying, leaving and going on are
 * callbacks of the caller, so the screen decides only which of them is on offer. The phone is kept
 * awake from focus until blur.
 */
import { Button, OutlineButton, TextButton } from '../buttons/button';
import { UpdateProgress, useIsStalled, useUpdate } from './update-progress';
import { Icon } from '../icons/icon';
import { Page } from '../page/page';
import type { ReactNode } from 'react';
import { Row } from '../rows/row';
import { Screen } from '../screen/screen';
import { Section } from '../page/section';
import { confirmReset } from '@/data/link/ble';
import { isInProgress } from '@/data/device/update-state';
import { keepAwake } from '@/platform/keep-awake';
import { settingsFor } from '@/data/firmware/wording';
import { useIsShortWindow } from '../hooks/short-window';
import { useT } from '@/locales/core';

interface WayOn {
  readonly label: string;
  readonly onPress: () => void;
}

interface UpdateScreenProps {
  readonly deviceId: string;
  /** People come to it. */
  readonly focus: (signal: AbortSignal) => void;
  readonly beforeRemove?: () => void;
  readonly onRetry: () => void;
  /** Once the device is up to date. */
  readonly done?: WayOn;
  /** In place of another try, and when nothing was heard for long. */
  readonly leave?: WayOn;
  /** The device had to be reset, and people say that they did. */
  readonly onReset: () => void;
  /**
   * Given as the answer to a hardware back press: by React Native's convention true means handled,
   * so the system does not go back as well.
   */
  readonly isClosed?: boolean;
  /** Dialogs. */
  readonly children?: ReactNode;
}

/** What not to do while an update runs. */
function Cautions({ isByBluetooth }: { readonly isByBluetooth: boolean }) {
  const t = useT();
  return (
    <Section>
      {isByBluetooth && (
        <Row left={<Icon name="bluetooth" accessibilityLabel="" />} title={t('updates.bluetooth-range')} />
      )}
      <Row left={<Icon name="power" accessibilityLabel="" />} title={t('updates.do-not-turn-off-device')} />
    </Section>
  );
}

function Footer({ deviceId, onRetry, done, leave, onReset }: UpdateScreenProps) {
  const t = useT();
  const { update, device, look } = useUpdate(deviceId);
  const stalled = useIsStalled(update);
  // Used only after a failure: where there is such a function, a second button calls it without
  // waiting for it.
  const settings = settingsFor(update);
  if (look === 'reset') {
    return (
      <Button logId="have-reset" onPress={onReset}>
        {t('onboarding.bootloader-recovery.i-reset-my-device')}
      </Button>
    );
  }
  // Without `done` the footer stays empty here, and the screen offers no way on of its own.
  if (look === 'done')
    return (
      done && (
        <Button logId="update-done" onPress={done.onPress}>
          {done.label}
        </Button>
      )
    );
  if (look === 'failed') {
    // Its key goes only to who says that they have reset it.
    const wasReset = update?.trouble === 'was-reset';
    // The reset is confirmed before the new try is asked for. After any other trouble, or while no
    // device is known, only onRetry runs.
    const retry = () => {
      if (wasReset && device !== undefined) confirmReset(device);
      onRetry();
    };
    return (
      <>
        <Button logId="retry-update" onPress={retry}>
          {t(wasReset ? 'ble-connect-modal.i-reset-it' : 'retry')}
        </Button>
        {settings && <OutlineButton onPress={() => void settings()}>{t('app-settings')}</OutlineButton>}
        {leave && (
          <TextButton logId="skip-update" onPress={leave.onPress}>
            {leave.label}
          </TextButton>
        )}
      </>
    );
  }
  // Every other look has no button until the update stalls, and even then only if the caller gave
  // `leave`.
  return (
    stalled &&
    leave && (
      <OutlineButton logId="leave-update" onPress={leave.onPress}>
        {t('updates.continue-in-background')}
      </OutlineButton>
    )
  );
}

/** New software on its way to a device: how far it is, what not to do meanwhile, and the way on. */
export function UpdateScreen(props: UpdateScreenProps) {
  const { deviceId, focus, beforeRemove, isClosed = false, children } = props;
  const { update } = useUpdate(deviceId);
  // Cautions stand in just one place: under the progress in a short window, otherwise in the
  // footer above the buttons.
  const isShort = useIsShortWindow();
  // Nothing is cautioned while the firmware is still being fetched. Any method but 'websocket', a
  // missing one included, counts as Bluetooth and adds the row about range.
  const cautions = isInProgress(update) && update?.state !== 'fetching-firmware' && (
    <Cautions isByBluetooth={update?.['update-method'] !== 'websocket'} />
  );
  return (
    <Screen
      focus={signal => {
        keepAwake();
        focus(signal);
      }}
      blur={() => keepAwake(false)}
      onHardwareBackPress={() => isClosed}
      {...(beforeRemove && { beforeRemove })}
    >
      <Page
        focusable
        contentStyle={{ gap: 16 }}
        footer={
          <>
            {!isShort && cautions}
            <Footer {...props} />
          </>
        }
      >
        <UpdateProgress deviceId={deviceId} />
        {isShort && cautions}
      </Page>
      {children}
    </Screen>
  );
}
