import { Notice } from '@/components/core';
import type { ProgramFacts } from './facts';
import { slotLetters } from '@/data/program';
import { useT } from '@/locales/core';

/** A program that is in no place of its timer looks planned, but waters nothing. */
export function WaitingNotice({ device, program }: ProgramFacts) {
  const t = useT();
  if ((program.program ?? '') !== '') return null;
  const places = slotLetters(device).length === 3 ? 'programs.place-abc' : 'programs.place-abcd';
  return <Notice look="warning">{t('programs.waits', t(places))}</Notice>;
}
