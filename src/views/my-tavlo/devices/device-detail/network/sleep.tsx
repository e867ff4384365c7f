/*
 * Edits the times at which a device on mobile network power is awake. The list of times in the
 * device form is the one source: the chosen plan is worked out from it, and choosing a plan or
 * picking a time writes a new list back. Rows and time pickers are drawn from the same list and
 * meet through a shared modal id. Nothing is saved while people edit; that is left to the moment
 * they leave the screen.
 */
import {
  Page,
  RadioList,
  Row,
  Screen,
  Section,
  Text,
  TimePicker,
  saveBeforeLeaving,
} from '@/components/core';
import {
  type SleepPlan,
  awakeTimes,
  planOf,
  saveSleepTimes,
  sleepPlans,
  withWake,
} from '@/data/device-settings/network/sleep';
import {
  minsFromMidnightToHumanString,
  minsFromMidnightToString,
  startTimeToMinutesInDay,
  timeOnClock,
} from '@/util/time';
import { showModal, useCursor } from '@/db/core';
import type { RouteTable } from '@/schema/routes';
import { deviceDetailForm } from '@/data/device-form';
import { useEditedDevice } from '../use-edited-device';
import { useT } from '@/locales/core';

const path = 'forms.device-detail.data.cellular_settings.sleep_settings';
const dayMinutes = 1_440;

/**
 * Minutes may run past the end of the day, and the remainder brings them back onto the clock:
 * 1,500 % 1,440 is 60, which reads as one hour after midnight, and 1,440 itself reads as midnight.
 * A missing time counts as 0.
 */
const timeText = (minutes = 0) => minsFromMidnightToHumanString(minutes % dayMinutes);

/** When a system on batteries is online through its mobile network. It sleeps in between. */
export function SleepScheduleScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.configure-cellular-power.configure']) {
  const t = useT();
  // The form path above carries no device id. The id goes into this call and nowhere else, so the
  // cursor below relies on it for working on the right device.
  useEditedDevice(id);
  const [times = [], change] = useCursor(path);
  // Derived on each render instead of kept in state, so the radio list can't disagree with the
  // times below it.
  const plan = planOf(times);
  /** The plan that is chosen already goes back to its usual times. */
  const choose = (next: SleepPlan) => change(awakeTimes(next));
  // At most two times are shown, and the row at an index opens the picker at the same index,
  // 'wake-time-0' or 'wake-time-1'; both slices have to stay alike. A picked time that can't be
  // turned into minutes leaves the old wake time. The fallback is ?? because midnight is 0 and has
  // to count as a real choice.
  return (
    <Screen
      beforeRemove={event =>
        saveBeforeLeaving(event, { isEdited: deviceDetailForm.isEdited, save: saveSleepTimes })
      }
    >
      <Page>
        <Text style={['text-muted', 'ph-4']}>{t('device-details.cellular-sleep-settings.instructions')}</Text>
        <Section>
          <RadioList
            accessibilityLabel={t('device-details.configure-cellular-sleep.title')}
            logId="sleep"
            value={plan}
            onValueChange={choose}
            choices={sleepPlans.map(value => ({
              value,
              title: t(`device-details.cellular-sleep-settings.${value}`),
              text: t(`device-details.cellular-sleep-settings.${value}.battery`),
            }))}
          />
        </Section>
        {times.length > 0 && (
          <Section title={t('device-details.cellular-sleep-settings.online')}>
            {times.slice(0, 2).map(({ time_to_wake_mins_from_midnight: wake, ...time }, index) => (
              <Row
                key={`wake-time-${index}`}
                logId="wake-time"
                title={t('device-details.cellular-sleep-settings.from', timeText(wake))}
                value={t(
                  'device-details.cellular-sleep-settings.until',
                  timeText(time.time_to_sleep_mins_from_midnight),
                )}
                sign="edit"
                onPress={() => showModal(`wake-time-${index}`)}
              />
            ))}
          </Section>
        )}
        {times.length > 0 && (
          <Text style={['text-muted', 'ph-4']}>
            {t('device-details.cellular-sleep-settings.general-time-description')}
          </Text>
        )}
      </Page>
      {times.slice(0, 2).map(({ time_to_wake_mins_from_midnight: wake = 0 }, index) => (
        <TimePicker
          key={`wake-time-${index}`}
          id={`wake-time-${index}`}
          title={t('device-details.cellular-sleep-settings.online')}
          value={timeOnClock(minsFromMidnightToString(wake))}
          onValueChange={picked => change(withWake(times, index, startTimeToMinutesInDay(picked) ?? wake))}
        />
      ))}
    </Screen>
  );
}
