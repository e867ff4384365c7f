import { Switch, type SwitchProps } from '../switch';
import { Text } from '../text';

interface SwitchFieldProps extends Omit<SwitchProps, 'children' | 'accessibilityLabel'> {
  readonly label: string;
}

/** Something that is on or off, in a row with its name. */
export const SwitchField = ({ label, ...props }: SwitchFieldProps) => (
  <Switch {...props}>
    <Text style={['base-text', 'pv-7']}>{label}</Text>
  </Switch>
);
