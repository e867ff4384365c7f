/*
 * Shows the linked water meter, or a row to link one, by `has_flume` in the account form. Linking
 * and unlinking run as attempts that disable their row while busy and show a notice on failure;
 * the view changes when the flag does. With a link, pressing the meter opens a dialog whose choice
 * is written to the preferences.
 */
import { Dialog, Notice, Row, Section } from '@/components/core';
import { closeModal, showModal, useRead, useTracked, write } from '@/db/core';
import { connectFlume, deleteFlume, getFlumeDevices } from '@/data/partners/flume';
import type { FlumeDevice } from '@/schema/flume';
import { formatWhen } from '@/util/time';
import { useAttempt } from '@/components/attempt';
import { useT } from '@/locales/core';

const modal = 'flume-device-modal';
/**
 * Both read and written here. It lies inside the account form, so a new choice is saved when the
 * account screen blurs.
 */
const defaultPath = 'forms.my-tavlo.tavlo-account.data.preferences.flume_default_device_id';

interface FlumeDeviceViewProps {
  readonly meter: FlumeDevice;
  readonly onPress: () => void;
}

/**
 * Used twice with another `onPress`: on the page it opens the dialog, in the dialog it picks the
 * meter.
 */
function FlumeDeviceView({ meter: { name, last_seen }, onPress }: FlumeDeviceViewProps) {
  const t = useT();
  // An empty result leaves the second line out, rather than showing "last seen" with no time.
  const seen = formatWhen(last_seen);
  return (
    <Row
      title={name ?? t('flume.meter')}
      text={seen === '' ? undefined : t('flume.last-seen', seen)}
      onPress={onPress}
    />
  );
}

interface PickFlumeDeviceModalProps {
  readonly onPick: (id: string) => void;
}

/** All water meters that people have linked, to choose one. */
function PickFlumeDeviceModal({ onPick }: PickFlumeDeviceModalProps) {
  const meters = useTracked(getFlumeDevices);
  return (
    <Dialog id={modal} title={useT()('flume.integration')} sheet contentStyle={{ gap: 0 }}>
      {meters.map(meter => (
        <FlumeDeviceView
          key={meter.id}
          meter={meter}
          onPress={() => {
            onPick(meter.id);
            closeModal();
          }}
        />
      ))}
    </Dialog>
  );
}

function Linked() {
  const t = useT();
  const meters = useTracked(getFlumeDevices);
  const chosen = useRead(defaultPath);
  // Falls back to the first meter when the choice is unset or no longer listed: with meters a and
  // b, 'b' shows b and 'z' shows a. The fallback is not written. Without meters the row is left
  // out, but disconnecting stays possible.
  const meter = meters.find(({ id }) => id === chosen) ?? meters[0];
  const [state, disconnect] = useAttempt(deleteFlume);
  return (
    <>
      <Section title={t('flume.integration')}>
        {meter && <FlumeDeviceView meter={meter} onPress={() => showModal(modal)} />}
        <Row
          logId="DisconnectFlume"
          title={t('flume.disconnect')}
          disabled={state === 'busy'}
          onPress={disconnect}
        />
      </Section>
      <Notice>{state === 'failed' ? t('flume.not-disconnected') : undefined}</Notice>
      <PickFlumeDeviceModal onPick={id => write(defaultPath, id)} />
    </>
  );
}

/**
 * Being a component apart from `Linked`, it has its own attempt, so a failed disconnect leaves no
 * notice here.
 */
function NotLinked() {
  const t = useT();
  const [state, connect] = useAttempt(connectFlume);
  return (
    <>
      <Section title={t('flume.integration')}>
        <Row logId="ConnectFlume" title={t('flume.connect')} disabled={state === 'busy'} onPress={connect} />
      </Section>
      <Notice>{state === 'failed' ? t('flume.not-reached') : undefined}</Notice>
    </>
  );
}

/** The water meter that people have linked, or the way to link one. */
export const FlumeIntegrationView = () =>
  useRead('forms.my-tavlo.tavlo-account.data.has_flume') === true ? <Linked /> : <NotLinked />;
