import { TextField, type TextFieldProps } from './text-field';
import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** Words that no dictionary knows. */
const asTyped = { autoCorrect: false, spellCheck: false };

export const EmailField = (props: TextFieldProps) => (
  <TextField
    label={useT()('email')}
    logId="email-input"
    inputMode="email"
    autoComplete="email"
    maxLength={350}
    {...asTyped}
    {...props}
  />
);

/** The code that was sent to the person; the phone may offer it above the keyboard. */
export const NumberCodeField = (props: TextFieldProps) => (
  <TextField
    label={useT()('reset-code')}
    inputMode="numeric"
    autoComplete="one-time-code"
    {...asTyped}
    {...props}
  />
);

/** A password, hidden until its eye is pressed. For a password to be made, say `autoComplete="new-password"`. */
export function PasswordField(props: TextFieldProps) {
  const t = useT();
  const [isShown, setShown] = useState(false);
  return (
    <TextField
      label={t('password')}
      autoComplete="current-password"
      maxLength={350}
      {...asTyped}
      {...props}
      secureTextEntry={!isShown}
      trailing={
        <Pressable
          logId="show-password"
          keepKeyboard
          fades
          accessibilityLabel={t(isShown ? 'hide-password' : 'show-password')}
          onPress={() => setShown(!isShown)}
          style="align-center"
        >
          <Icon name={isShown ? 'eye' : 'eye-off'} style="color-muted" accessibilityLabel="" />
        </Pressable>
      }
    />
  );
}
