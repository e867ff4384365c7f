/*
 * Renders an HTML input for a date or a time and merges what is entered into the value it was
 * given. Text that doesn't parse is dropped without a call to onValueChange.
 */
import type { WheelProps } from './date-time-props';
import { datetime } from '@/util/time';
import { useT } from '@/locales/core';
import { useTheme } from '@/styles/core';

/** The browser's own way to enter a date or a time. */
export function DateTimeWheel({ mode, value, minimumDate, maximumDate, onValueChange }: WheelProps) {
  const t = useT();
  const { colors, scheme } = useTheme();
  // HTML inputs take their value and limits in just these two formats, whatever the language.
  const textOf = (time: typeof value | undefined) => time?.toFormat(mode === 'date' ? 'yyyy-MM-dd' : 'HH:mm');
  const take = (text: string) => {
    const { isValid, year, month, day, hour, minute } = datetime(mode === 'date' ? `${text}T00:00` : text);
    // Replaces only what the input can show: with a value at 18:30, another day keeps 18:30, and
    // 07:15 keeps the day.
    if (isValid) onValueChange(value.set(mode === 'date' ? { year, month, day } : { hour, minute }));
  };
  return (
    <input
      type={mode}
      aria-label={t(mode === 'date' ? 'date' : 'time')}
      defaultValue={textOf(value)}
      min={mode === 'date' ? textOf(minimumDate) : undefined}
      max={mode === 'date' ? textOf(maximumDate) : undefined}
      onChange={({ target }) => take(target.value)}
      style={{
        alignSelf: 'center',
        padding: 12,
        border: `1.5px solid ${colors['field-line']}`,
        borderRadius: 12,
        background: 'transparent',
        color: colors.text,
        colorScheme: scheme,
        fontFamily: 'inherit',
        fontSize: 22,
        fontWeight: 600,
      }}
    />
  );
}
