/*
 * Sets the day on which the timer turns off and the day on which it turns on again. Each `Season`
 * edits its own entry under `scheduled_modes` in the device form, which is saved on leaving the
 * screen. Turning a switch on opens the date picker, and the chosen day passes through `setDay`:
 * it is either kept in the form or, when already due, held in local state until people agree to
 * change the mode now. Cancelling at any of these steps leaves the form as it was.
 */
import type { DeviceRecord, ScheduledMode } from '@/schema/device';
import { Dialog, Page, Screen, Section, Switch, Text, saveBeforeLeaving } from '@/components/core';
import { closeModal, showModal, useCursor } from '@/db/core';
import { DateRow } from '@/views/programs/components/date-row';
import type { RouteTable } from '@/schema/routes';
import { comingDay } from '@/data/schedule/run-mode';
import { deviceDetailForm } from '@/data/device-form';
import { isDisconnected } from '@/data/device';
import { setRunMode } from '@/data/device-settings/run-mode';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';
import { useEditedDevice } from './use-edited-device';
import { useState } from 'react';
import { useT } from '@/locales/core';

const texts = {
  off: {
    title: 'device-details.automatic-system-shut-off',
    date: 'device-details.date-to-shut-off',
    now: 'device-details.shuts-off-now',
  },
  auto: {
    title: 'device-details.automatic-system-turn-on',
    date: 'device-details.date-to-turn-on',
    now: 'device-details.turns-on-now',
  },
} as const;

/**
 * An empty `at` stands for no day. Clearing a day writes this whole value, so the yearly repeat is
 * turned off with it.
 */
const noDate: ScheduledMode = { at: '', repeat_every_year: false };

interface SeasonProps {
  readonly device: DeviceRecord;
  readonly mode: keyof typeof texts;
}

/** One of the two days on which the timer changes by itself. */
function Season({ device, mode }: SeasonProps) {
  const t = useT();
  // The entry as a whole may be missing, and so may each of its fields; both cases end in the same
  // defaults.
  const [{ at = '', repeat_every_year = false } = noDate, change] = useCursor(
    `forms.device-detail.data.scheduled_modes.${mode}`,
  );
  const [isAsked, setAsked] = useState(false);
  // Between turning the switch on and choosing a day, `at` is still empty. `isAsked` holds the
  // switch on for that time and keeps the `DateRow` rendered, which bears the picker's name.
  const isOn = isAsked || at !== '';
  const [today, setToday] = useState<string>();
  const { title, date, now } = texts[mode];
  const picker = `season-date-${mode}`;
  const question = `season-now-${mode}`;
  // Without a day nothing would ever happen: it is asked for at once, and who chooses none leaves it off.
  const turn = (next: boolean) => {
    // Turning on writes nothing to the form yet, so backing out of the picker needs no undoing.
    setAsked(next);
    if (next) showModal(picker);
    else change(noDate);
  };
  // Once the day is in the form, `at` alone keeps the switch on and the flag can go. The repeat
  // that was set before stays.
  const keep = (day: string) => {
    setAsked(false);
    change({ at: day, repeat_every_year });
  };
  // The cloud waits for days that are still to come: what begins today begins now, and people read so before.
  const setDay = (day: string) => {
    // Due is a day that is not after `trueNow()`, unless the timer is in that mode already: a past
    // day for `off` is simply kept when `run_mode` is `off`.
    const isDue = toMillis(day) <= trueNow() && device.status?.run_mode !== mode;
    // A timer that is out of reach hears of the day once it is back.
    if (!isDue || isDisconnected(device)) return keep(day);
    // The day waits here and not in the form until the question is answered.
    setToday(day);
    showModal(question);
  };
  const beginNow = async () => {
    closeModal(question);
    // The day reaches the form only after `setRunMode` has reported success. Otherwise the earlier
    // day stays, or, if there was none, the switch goes back to off.
    if (today !== undefined && (await setRunMode(device.id, mode))) keep(today);
    else setAsked(false);
  };
  // Serves both the cancel button and closing the dialog in another way, so neither leaves the
  // switch on without a day.
  const letBe = () => {
    closeModal(question);
    setAsked(false);
  };
  return (
    <>
      <Section>
        <Switch
          logId={`season-${mode}`}
          value={isOn}
          onValueChange={turn}
          style={['pv-10', { minHeight: 56 }]}
        >
          <Text style={['base-text', 'semibold']}>{t(title)}</Text>
        </Switch>
        {isOn && (
          <DateRow
            name={picker}
            label={t(date)}
            device={device}
            date={comingDay({ at, repeat_every_year }, device)}
            unset={t('device-details.date')}
            onChange={setDay}
            onClear={() => turn(false)}
            onCancel={() => setAsked(false)}
          />
        )}
        {isOn && (
          <Switch
            logId={`season-repeat-${mode}`}
            value={repeat_every_year}
            onValueChange={next => change({ at, repeat_every_year: next })}
            style={['pv-10', { minHeight: 56 }]}
          >
            <Text style="base-text">{t('device-details.repeat-annually')}</Text>
          </Switch>
        )}
      </Section>
      <Dialog
        id={question}
        title={t(title)}
        onRequestClose={letBe}
        buttons={[
          { label: t('cancel'), onPress: letBe },
          { label: t('go-on'), look: 'main', logId: question, onPress: () => void beginNow() },
        ]}
      >
        {t(now)}
      </Dialog>
    </>
  );
}

/** When the timer goes into its winter break, and when it is back. */
export function SystemOnOffDateScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.system-on-off-date']) {
  const t = useT();
  const device = useEditedDevice(id);
  return (
    <Screen beforeRemove={event => saveBeforeLeaving(event, deviceDetailForm)}>
      {device !== undefined && (
        <Page>
          <Text style={['text-muted', 'ph-4']}>{t('device-details.specify-auto-shutdown-date')}</Text>
          <Season device={device} mode="off" />
          <Season device={device} mode="auto" />
        </Page>
      )}
    </Screen>
  );
}
