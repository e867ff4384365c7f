import { TextField, useField } from '@/components/core';
import { useT } from '@/locales/core';

export function ProgramName() {
  const t = useT();
  return (
    <TextField
      {...useField('forms.sprinkler-timer-program.data.name')}
      logId="program-name"
      label={t('program-edit.program-name')}
      autoCapitalize="sentences"
    />
  );
}
