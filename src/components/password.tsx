/*
 * Asks for a new password in two fields and, in `PasswordValidator`, checks the pair at each
 * render. The caller owns both texts and passes them in as entries; `PasswordInputs` only lays out
 * the fields and leads from the first to the second. The validator turns the broken rules into
 * texts and hands them down as errors.
 */
import { type PasswordRule, minimumPasswordLength, validatePassword } from '@/data/session/password';
import { PasswordField } from './inputs/special-fields';
import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';
import { View } from './view';
import { useFormHelper } from './form-helper';
import { useT } from '@/locales/core';

interface Entry {
  readonly value: string | undefined;
  readonly onValueChange: (text: string | undefined) => void;
}

interface PasswordInputsProps {
  readonly password: Entry;
  readonly confirmation: Entry;
  /** Names the first field. */
  readonly label?: string;
  readonly hint?: string;
  readonly passwordError?: string;
  readonly confirmationError?: string;
  /** The return key of the second field. */
  readonly onSubmit?: () => void;
  /** The first field, for whatever comes before it. */
  readonly ref?: Ref<TextInputInstance>;
}

/** A new password, entered twice. */
export function PasswordInputs({
  password,
  confirmation,
  label,
  hint,
  passwordError,
  confirmationError,
  onSubmit,
  ref,
}: PasswordInputsProps) {
  const t = useT();
  // Knows only the second field, as the target of the first one's return key. The first field
  // takes the caller's `ref` instead.
  const { register, focus } = useFormHelper<'confirmation'>();
  return (
    <View style={{ gap: 16 }}>
      <PasswordField
        {...password}
        {...(label !== undefined && { label })}
        ref={ref}
        autoComplete="new-password"
        hint={hint}
        error={passwordError}
        onNext={() => focus('confirmation')}
      />
      <PasswordField
        {...confirmation}
        ref={register('confirmation')}
        label={t('confirm-password')}
        autoComplete="new-password"
        error={confirmationError}
        onSubmit={onSubmit}
      />
    </View>
  );
}

/**
 * Leaves out the three texts that the validator sets itself.
 */
type PasswordValidatorProps = Omit<PasswordInputsProps, 'hint' | 'passwordError' | 'confirmationError'>;

/** A new password, entered twice, with what is still wrong with it. */
export function PasswordValidator(props: PasswordValidatorProps) {
  const t = useT();
  const { password, confirmation } = props;
  // Nothing is reported until both fields hold text, with undefined and '' both counting as empty.
  // With `abc` in the first and nothing in the second, `broken` is an empty set and no error
  // shows, not even one about the length.
  const isComplete = (password.value ?? '') !== '' && (confirmation.value ?? '') !== '';
  const broken = isComplete ? validatePassword(password.value, confirmation.value) : new Set<PasswordRule>();
  // Several rules can be broken at once: each gives a text or false, the false ones are dropped,
  // and the rest are joined by a space into one error.
  const ofPassword = [
    broken.has('must-have-digit') && t('password-needs-digit'),
    broken.has('password-too-short') && t('tavlo-account.errors.password-too-short', minimumPasswordLength),
  ].filter(text => text !== false);
  return (
    <PasswordInputs
      {...props}
      hint={t('password-rules', minimumPasswordLength)}
      passwordError={ofPassword.length > 0 ? ofPassword.join(' ') : undefined}
      confirmationError={broken.has('must-match-confirmation') ? t('password-match-error') : undefined}
    />
  );
}
