import { CircleButton } from '../circles/circle-button';
import { useT } from '@/locales/core';

interface TestButtonProps {
  readonly testing: boolean;
  readonly onTest: () => void;
  readonly onStop: () => void;
}

/** Starts the test of a zone, and stops it. */
export function TestButton({ testing, onTest, onStop }: TestButtonProps) {
  const t = useT();
  return (
    <CircleButton
      size={100}
      logId={testing ? 'stop-test' : 'start-test'}
      style={['fs-22', 'bold', testing ? ['bg-stop', 'text-white'] : ['bg-sun', 'text-ink']]}
      onPress={testing ? onStop : onTest}
    >
      {t(testing ? 'stop' : 'test')}
    </CircleButton>
  );
}
