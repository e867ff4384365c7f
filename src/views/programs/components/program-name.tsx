/*
 * Edits the name of the program in the form, bound by its path in the store. The placeholder is
 * what getProgramName gives for the slot alone, and there is none while the program has no slot.
 */
import { TextField, useField } from '@/components/core';
import { getProgramName } from '@/data/program';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** Without a name the program is called by its slot. */
export function ProgramName() {
  const t = useT();
  const slot = useRead('forms.sprinkler-timer-program.data.program') ?? '';
  return (
    <TextField
      {...useField('forms.sprinkler-timer-program.data.name')}
      logId="program-name"
      label={t('program-edit.program-name')}
      placeholder={slot === '' ? undefined : getProgramName({ program: slot })}
      autoCapitalize="sentences"
    />
  );
}
