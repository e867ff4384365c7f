import { Circle, ProgramCircle } from '@/components/svg';
import type { SprinklerTimerProgram } from '@/schema/watering';

interface ProgramMarkProps {
  readonly program: SprinklerTimerProgram;
}

/** The letter of the program's slot; one that has none carries the sign of the saved ones. */
export const ProgramMark = ({ program: { program: slot } }: ProgramMarkProps) =>
  (slot ?? '') === '' ? (
    <Circle size={36} icon="bookmark" style={['bg-track', 'text-text']} />
  ) : (
    <ProgramCircle program={slot ?? ''} />
  );
