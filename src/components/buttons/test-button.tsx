import { CircleButton } from '../circles/circle-button';
import { useT } from '@/locales/core';

interface TestButtonProps {
  readonly testing: boolean;
  /** There is something better to do than to test once more. */
  readonly isQuiet?: boolean;
  readonly onTest: () => void;
  readonly onStop: () => void;
}

const quiet = ['bg-card', 'text-text', 'border-line', { borderWidth: 1.5 }] as const;

/** Starts the test of a zone, and stops it. */
export function TestButton({ testing, isQuiet = false, onTest, onStop }: TestButtonProps) {
  const t = useT();
  const atRest = isQuiet ? quiet : (['bg-sun', 'text-ink'] as const);
  return (
    <CircleButton
      size={100}
      logId={testing ? 'stop-test' : 'start-test'}
      style={['fs-22', 'bold', testing ? ['bg-stop', 'text-white'] : atRest]}
      onPress={testing ? onStop : onTest}
    >
      {t(testing ? 'stop' : 'test')}
    </CircleButton>
  );
}
