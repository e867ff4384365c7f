/*
 * Edits a device's watering restrictions without keeping a copy: each change builds a new value
 * and hands it to `onValueChange`, and the screen follows once the owner passes it back. The
 * switch decides whether there are restrictions at all, and the rows below it edit the times and
 * the days. They share one object, so each row passes on the whole of it with its own part
 * changed.
 */
import {
  Collapsible,
  RadioList,
  Row,
  Section,
  SpokenText,
  Switch,
  Text,
  TimePicker,
  View,
  Weekdays,
} from '../../core';
import type { TimeWindow, WateringRestrictions } from '@/schema/device';
import { format, timeOnClock, toDatabaseTime } from '@/util/time';
import {
  noRestrictionsYet,
  restrictedTime,
  withRestrictedTime,
  withWeekdayToggled,
} from '@/data/smart-watering';
import { showModal } from '@/db/core';
import { useT } from '@/locales/core';

interface RestrictionsProps {
  readonly value: WateringRestrictions | null | undefined;
  /**
   * Gets undefined when the switch is turned off. The owner has to take that as "no restrictions",
   * not as "no change".
   */
  readonly onValueChange: (restrictions: WateringRestrictions | undefined) => void;
}

/**
 * Unlike the whole form, its parts are given an object in any case and never report undefined.
 */
interface PartProps {
  readonly value: WateringRestrictions;
  readonly onValueChange: (restrictions: WateringRestrictions) => void;
}

/**
 * `picker` is both the id of the time picker and the name under which `showModal` opens it, so the
 * two ends need different ones. `label` is a translation key.
 */
const ends = {
  start_time: { picker: 'timepicker-start', label: 'start-time' },
  stop_time: { picker: 'timepicker-stop', label: 'end-time' },
} as const;

/** One end of the time without water. */
function TimeRow({ end, value, onValueChange }: PartProps & { readonly end: keyof TimeWindow }) {
  const t = useT();
  const { picker, label } = ends[end];
  const stored = restrictedTime(value)[end];
  // Undefined while this end is not set: the row then says so and offers nothing to remove.
  const time = timeOnClock(stored);
  // Takes the stored form of a time, which is why the picker's answer goes through
  // `toDatabaseTime` first. Undefined clears this end.
  const set = (changed: string | undefined) => onValueChange(withRestrictedTime(value, end, changed));
  return (
    <>
      <Row
        logId={picker}
        title={t(label)}
        value={time === undefined ? t('watering-restrictions.not-set') : format(time, 't')}
        onPress={() => showModal(picker)}
        onRemove={time && (() => set(undefined))}
      />
      <TimePicker
        id={picker}
        title={t(label)}
        value={time}
        onValueChange={picked => set(toDatabaseTime(picked))}
      />
    </>
  );
}

/**
 * A change of type replaces `type` alone. Weekdays chosen before stay in the object under "even"
 * or "odd" and are there again on the way back.
 */
function DaysToWater({ value, onValueChange }: PartProps) {
  const t = useT();
  // Missing days count as an empty list, which brings up the warning below the weekdays.
  const { days = [] } = value;
  return (
    <Section title={t('watering-restrictions.allowed-days')}>
      <RadioList
        accessibilityLabel={t('watering-restrictions.allowed-days')}
        value={value.type}
        onValueChange={type => onValueChange({ ...value, type })}
        choices={[
          {
            value: 'days',
            title: t('weekdays'),
            details: (
              <View style={{ gap: 8 }}>
                <Weekdays days={days} onToggle={day => onValueChange(withWeekdayToggled(value, day))} />
                <SpokenText style="text-warning">
                  {days.length === 0 ? t('watering-restrictions.no-day-left') : ''}
                </SpokenText>
              </View>
            ),
          },
          { value: 'even', title: t('even'), example: t('even.example') },
          { value: 'odd', title: t('odd'), example: t('odd.example') },
        ]}
      />
    </Section>
  );
}

/** When a timer must not water: what the town or the water company asks for. */
export function SmartWateringRestrictions({ value, onValueChange }: RestrictionsProps) {
  const t = useT();
  // `type` is what makes restrictions count as on: null, undefined and an object without a type
  // all show the switch as off.
  const isOn = value?.type !== undefined;
  // The collapsed rows need an object as well. Only null and undefined are replaced, so times in
  // an object without a type still reach the rows.
  const restrictions = value ?? noRestrictionsYet;
  return (
    <>
      <Section>
        <Row
          title={t('watering-restrictions')}
          text={t('device-details.watering-restrictions.note')}
          right={
            <Switch
              accessibilityLabel={t('watering-restrictions')}
              value={isOn}
              onValueChange={on => onValueChange(on ? noRestrictionsYet : undefined)}
            />
          }
        />
      </Section>
      <Collapsible collapsed={!isOn}>
        <View style={{ gap: 12 }}>
          <Section title={t('device-details.community-water-restrictions')}>
            <TimeRow end="start_time" value={restrictions} onValueChange={onValueChange} />
            <TimeRow end="stop_time" value={restrictions} onValueChange={onValueChange} />
          </Section>
          <Text style={['fs-13', 'text-muted', 'ph-4']}>
            {t('device-details.watering-restrictions.do-not-water')}
          </Text>
          <DaysToWater value={restrictions} onValueChange={onValueChange} />
        </View>
      </Collapsible>
    </>
  );
}
