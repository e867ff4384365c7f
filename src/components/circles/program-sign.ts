import type { ColorName } from '@/styles/palette';
import type { IconName } from '../icons/icon';

/** A program or the letter of its slot; undefined is watering by hand. */
export type ProgramRef = string | { readonly program?: string | null } | undefined;

/** What stands for a program everywhere: its colour, and its letter or an icon. */
interface ProgramSign {
  readonly color: ColorName;
  readonly text: string;
  readonly icon?: IconName;
}

const slots: Readonly<Record<string, ColorName>> = {
  A: 'program-a',
  B: 'program-b',
  C: 'program-c',
  D: 'program-d',
};
const smartSlots = ['E', 'F', 'G'];

export function programSign(program: ProgramRef): ProgramSign {
  const name = (typeof program === 'object' ? program.program : (program ?? 'manual')) ?? '';
  const text = name.length === 1 ? name.toUpperCase() : name;
  if (name.toLowerCase() === 'manual') return { color: 'program-manual', text, icon: 'hand-back-right' };
  if (smartSlots.includes(text)) return { color: 'program-smart', text, icon: 'lightbulb' };
  return { color: slots[text] ?? 'transparent', text };
}
