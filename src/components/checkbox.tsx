import { Icon } from './icons/icon';
import { Pressable } from './pressable';
import type { StyleRef } from '@/styles/theme';
import { View } from './view';

interface CheckboxProps {
  readonly value: boolean | undefined;
  readonly onValueChange?: (value: boolean) => void;
  readonly disabled?: boolean;
  readonly accessibilityLabel: string;
  readonly logId?: string;
  readonly style?: StyleRef;
}

export const Checkbox = ({ value = false, onValueChange, style, ...props }: CheckboxProps) => (
  <Pressable
    {...props}
    fades
    accessibilityRole="checkbox"
    accessibilityState={{ checked: value, disabled: props.disabled }}
    onPress={() => onValueChange?.(!value)}
    style={['align-center', style]}
  >
    <View style={['checkbox', value && 'checkbox.checked']}>
      {value && <Icon name="check" style={['icon-fs-20', 'color-white']} accessibilityLabel="" />}
    </View>
  </Pressable>
);
