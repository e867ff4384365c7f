import { DatePicker, Row } from '@/components/core';
import { dayOfDevice, dayOnPhone } from '@/data/program';
import type { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import { showModal } from '@/db/core';
import { toLocaleString } from '@/util/time';
import { useT } from '@/locales/core';

interface DateRowProps {
  readonly name: string;
  readonly label: string;
  readonly device: DeviceRecord;
  readonly date: string | null | undefined;
  /** What no date means. */
  readonly isToday?: boolean;
  /** What stands in its place, in words; else that it never is. */
  readonly unset?: string;
  /** The first day that can be picked; today, when this is left out. */
  readonly earliest?: string;
  readonly onChange: (date: string) => void;
  readonly onClear?: () => void;
  /** The picker was closed without another day. */
  readonly onCancel?: () => void;
}

/** A day on the device's calendar, wherever the phone is. */
export function DateRow({
  name,
  label,
  device,
  date,
  isToday = false,
  unset,
  earliest,
  onChange,
  onClear,
  onCancel,
}: DateRowProps) {
  const t = useT();
  const known = date ?? '';
  const day = known === '' ? undefined : dayOnPhone(known, device);
  const today = dayOnPhone(undefined, device);
  const first = dayOnPhone(earliest, device);
  // The picker opens at the day that is set, also at one that has passed: who only looks at it must not move it.
  const opened = day ?? (today < first ? first : today);
  const isLook = (picked: DateTime) => day?.hasSame(picked, 'day') === true;
  const pick = (picked: DateTime) => (isLook(picked) ? onCancel?.() : onChange(dayOfDevice(picked, device)));
  const isOnToday = day === undefined ? isToday : day.hasSame(today, 'day');
  return (
    <>
      <Row
        logId={name}
        title={label}
        value={
          isOnToday
            ? t('today')
            : day === undefined
              ? (unset ?? t('never'))
              : toLocaleString(day, 'DATE_SHORT')
        }
        onPress={() => showModal(name)}
        onRemove={day !== undefined && !isOnToday ? onClear : undefined}
      />
      <DatePicker
        id={name}
        value={opened}
        minimumDate={opened < first ? opened : first}
        onValueChange={pick}
        onCancel={onCancel}
      />
    </>
  );
}
