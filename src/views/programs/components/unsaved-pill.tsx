import { Text } from '@/components/core';
import { useT } from '@/locales/core';

/** There are edits of the program that nobody has saved or given up. */
export const UnsavedPill = () => (
  <Text style={['pill', 'align-self-start', 'bg-warning-ground', 'text-warning']}>
    {useT()('programs.not-saved-yet')}
  </Text>
);
