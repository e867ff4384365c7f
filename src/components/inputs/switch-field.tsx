import { Switch, type SwitchProps } from '../switch';
import { Text } from '../text';
import { View } from '../view';

interface SwitchFieldProps extends SwitchProps {
  readonly label: string;
}

/** Something that is on or off, in a row with its name. */
export const SwitchField = ({ label, ...props }: SwitchFieldProps) => (
  <View style={['target-row', 'row', 'justify-between', { gap: 12 }]}>
    <Text aria-hidden style="base-text">
      {label}
    </Text>
    <Switch accessibilityLabel={label} {...props} />
  </View>
);
