/*
 * Lets people pick a delay of 12 hours, 24 hours or a number of days, and shows the moment at
 * which it would end. The choice lives in two cursors, one for hours and one for days. The hours
 * alone decide which row is marked, which end is shown and what OK sends; a press on a row or on
 * the stepper only changes the cursors.
 */
import { Dialog, Pressable, RadioSelection, SpokenText, StepperButtons, Text, View } from '@/components/core';
import { closeRainDelay, rainDelayModal } from '@/data/home/ask-for-delay';
import { datetime, format, toLocaleString } from '@/util/time';
import { readDevice, useCursor } from '@/db/core';
import { minuteMs } from '@/util/wall-clock';
import { setRainDelay } from '@/data/command/water';
import { stepDays } from '@/data/home/rain-delay';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

interface ChoiceProps {
  readonly title: string;
  readonly isChosen: boolean;
  readonly onChoose: () => void;
}

const Choice = ({ title, isChosen, onChoose }: ChoiceProps) => (
  <Pressable
    logId="rain-delay-choice"
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    onPress={onChoose}
    style={['flex-1', 'row', 'align-center', { gap: 12, minHeight: 52 }]}
  >
    <RadioSelection selected={isChosen} />
    <Text style={['base-text', 'tabular']}>{title}</Text>
  </Pressable>
);

/** Asks how long the programs are held back, and says until when that is. */
export function RainDelayModal({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  // Without an earlier choice the 24 hours are marked. The days only keep the number of the
  // stepper, so it stays as it was when people turn to 12 or 24 hours.
  const [hours = 24, setHours] = useCursor('forms.home.rain-delay-hours');
  const [days = 2, setDays] = useCursor('forms.home.rain-delay-days');
  // Rounded down to whole minutes, the value stays the same within a minute. With 12 hours chosen
  // at 10:15:40, the end is twelve hours after 10:15:00.
  const minute = useNow(now => Math.floor(now / minuteMs));
  const end = datetime((minute + 60 * hours) * minuteMs, readDevice(deviceId));
  // The name of a weekday is clear only within a week. Six days make 144 hours and show the
  // weekday alone; seven make 168, which would name today's weekday again, so the date joins it.
  const day =
    hours < 7 * 24
      ? format(end, 'cccc')
      : toLocaleString(end, { weekday: 'long', month: 'long', day: 'numeric' });
  // Both values change together: 3 days store 3 and 72 hours. The stepper comes through here too,
  // so a press on it also chooses the row of days. That row is marked above 24 hours, which takes
  // at least 2 days.
  const chooseDays = (next: number) => {
    setDays(next);
    setHours(24 * next);
  };
  return (
    <Dialog
      id={rainDelayModal}
      title={t('home.rain-delay')}
      onRequestClose={closeRainDelay}
      buttons={[
        { label: t('cancel'), logId: 'CancelRainDelayModal', onPress: closeRainDelay },
        {
          label: t('ok'),
          look: 'main',
          logId: 'SetRainDelay',
          onPress: () => void setRainDelay(deviceId, hours),
        },
      ]}
    >
      <View accessibilityRole="radiogroup" accessibilityLabel={t('home.rain-delay')}>
        {[12, 24].map(some => (
          <View key={some} style={['row', 'divider']}>
            <Choice
              title={t('home.rain-delay-x-hours', some)}
              isChosen={hours === some}
              onChoose={() => setHours(some)}
            />
          </View>
        ))}
        <View style={['row', 'align-center', 'pt-4']}>
          <Choice
            title={t('home.rain-delay-x-days', days)}
            isChosen={hours > 24}
            onChoose={() => chooseDays(days)}
          />
          <StepperButtons
            signs
            onIncrease={() => chooseDays(stepDays(days, 1))}
            onDecrease={() => chooseDays(stepDays(days, -1))}
          />
        </View>
      </View>
      <SpokenText style={['text-muted', { minHeight: 40 }]}>
        {t('home.rain-delay-until', day, toLocaleString(end, 'TIME_SIMPLE'))}
      </SpokenText>
    </Dialog>
  );
}
