import { TextField, type TextFieldProps } from './text-field';
import { codeLength } from '@/data/sharing/codes';

interface CodeFieldProps extends Pick<TextFieldProps, 'label' | 'hint' | 'onSubmit'> {
  readonly value: string;
  readonly onValueChange: (code: string) => void;
}

/** Where people enter an access code. Whoever pastes it may have copied a blank with it. */
export const CodeField = ({ onValueChange, ...props }: CodeFieldProps) => (
  <TextField
    {...props}
    onValueChange={(text = '') => onValueChange(text.replaceAll(/\s/gu, '').slice(0, codeLength))}
    autoCapitalize="characters"
    autoCorrect={false}
    spellCheck={false}
  />
);
