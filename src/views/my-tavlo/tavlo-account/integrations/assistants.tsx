/*
 * Lets the person choose a sprinkler timer for each voice assistant and keeps its id in the
 * account preferences. The timers come from the device records in the store, which may not all
 * have arrived, so a stored choice is fetched by its own id.
 */
import {
  DeviceDescription,
  Dialog,
  EmptyList,
  Pressable,
  RestOfDevices,
  Row,
  Section,
  useField,
} from '@/components/core';
import { closeModal, read, showModal, useTracked } from '@/db/core';
import { fetchOnce, isFetched } from '@/data/fetch';
import type { TextKey } from '@/locales/core';
import type { assistants } from '@/data/account';
import { defaultDeviceName } from '@/data/device';
import { useEffect } from 'react';
import { useT } from '@/locales/core';

const readTimers = () =>
  Object.values(read('records.devices', {})).filter(({ type }) => type === 'sprinkler_timer');

interface AssistantProps {
  readonly name: (typeof assistants)[number];
  readonly title: TextKey;
}

/** The timer that a voice assistant speaks to, and the choice of another. */
function Assistant({ name, title }: AssistantProps) {
  const t = useT();
  // The last step of the path is the assistant's name, so the two rows share this code and still
  // write to separate preferences.
  const { value, onValueChange } = useField([
    'forms',
    'my-tavlo',
    'tavlo-account',
    'data',
    'preferences',
    name,
  ]);
  const timers = useTracked(readTimers);
  // An empty list may just mean that the timers are still on their way; the "no timers" text waits
  // for this.
  const isWhole = useTracked(() => isFetched('all-devices', { type: 'sprinkler_timer' }));
  // Undefined when nothing is chosen and also while the chosen timer has no record; the row reads
  // "choose" in both cases.
  const chosen = timers.find(({ id }) => id === value);
  // Brings in the chosen timer, so that the row can name it before the whole list is there. An
  // empty id counts as no choice.
  useEffect(() => {
    if (typeof value === 'string' && value !== '') void fetchOnce('device', value);
  }, [value]);
  // Both assistants mount a dialog, so the name is part of the id.
  const modal = `choose-${name}`;
  return (
    <>
      <Row
        title={t(title)}
        value={chosen === undefined ? t('choose') : (chosen.name ?? defaultDeviceName(chosen))}
        onPress={() => showModal(modal)}
      />
      <Dialog id={modal} title={t(title)} sheet contentStyle={['ph-10', { gap: 0 }]}>
        {timers.length === 0 && isWhole && <EmptyList title={t('my-tavlo.account-settings.no-timers')} />}
        {timers.map(timer => (
          <Pressable
            key={timer.id}
            logId="choose-timer"
            accessibilityRole="radio"
            accessibilityState={{ checked: timer.id === value }}
            onPress={() => {
              // Changes the form and no more; the account screen saves it on blur.
              onValueChange(timer.id);
              closeModal();
            }}
            style="r-16"
          >
            <DeviceDescription device={timer} parts={['address']} />
          </Pressable>
        ))}
        <RestOfDevices type="sprinkler_timer" />
      </Dialog>
    </>
  );
}

/** Which timer people mean when they speak to their assistant. */
export const Assistants = () => (
  <Section title={useT()('my-tavlo.account-settings.voice-assistants')}>
    <Assistant name="alexa_tavlo_device_id" title="my-tavlo.account-settings.alexa-device" />
    <Assistant name="google_home_tavlo_device_id" title="my-tavlo.account-settings.google-device" />
  </Section>
);
