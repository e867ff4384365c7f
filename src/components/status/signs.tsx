import { Circle, CircleButton } from '../impl/svg/circle-button';
import { View } from '../view';
import { useT } from '@/locales/core';

/** The number of a zone's station. */
export const ZoneCircle = ({ station }: { readonly station: number }) => (
  <Circle size={32} style={['bg-dark-blue', 'text-white', 'bold']}>
    {station}
  </Circle>
);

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

interface AddButtonProps {
  readonly accessibilityLabel: string;
  readonly onPress: () => void;
}

/** Floats over the corner of a list and adds to it. */
export const AddButton = (props: AddButtonProps) => (
  <View style={['absolute', 'r-50', 'shadow', { right: 25, bottom: 25 }]}>
    <CircleButton {...props} logId="add" size={56} icon="plus" />
  </View>
);
