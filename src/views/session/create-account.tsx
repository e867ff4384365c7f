/*
 * Draws the sign-up page and sends it off. The fields are bound by key through useSharedField, so
 * neither the typed values nor the submit action pass between the components as props: submit
 * takes no arguments and createAccount is called without any. The keyboard's next key leads from
 * first name to last name, email, email again and password. Problems come back through useProblem,
 * those about the address beside its field and the general ones in a Notice above the button.
 */
import { AskButton, AskScreen, DoneNotice, ForgotPasswordButton, useProblem, useSharedField } from './common';
import {
  EmailField,
  Notice,
  PasswordValidator,
  Pressable,
  Text,
  TextField,
  View,
  useFormHelper,
} from '@/components/core';
import { createAccount, doEmailsMatch, isFormValid } from '@/data/session';
import { eula } from '@/views/html/eula';
import { gdpr } from './html/gdpr';
import { hideKeyboard } from '@/platform/soft-keyboard';
import { navigate } from '@/lib/navigation';
import { useEffect } from 'react';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/**
 * Shared by the button and by the last password field. The promise is dropped on purpose, so
 * nothing here waits for the outcome; a failure shows through useProblem.
 */
function submit(): void {
  hideKeyboard();
  void createAccount();
}

/**
 * Keeps its own form helper for the step from first to last name. The step after that leaves this
 * component, so the parent passes it in as onNext.
 */
function Names({ onNext }: { readonly onNext: () => void }) {
  const t = useT();
  const { register, focus } = useFormHelper<'last'>();
  return (
    <>
      <TextField
        {...useSharedField('first-name')}
        label={t('first-name')}
        autoCapitalize="words"
        autoComplete="given-name"
        onNext={() => focus('last')}
      />
      <TextField
        {...useSharedField('last-name')}
        ref={register('last')}
        label={t('last-name')}
        autoCapitalize="words"
        autoComplete="family-name"
        onNext={onNext}
      />
    </>
  );
}

function InputForm() {
  const t = useT();
  const problem = useProblem();
  const { register, focus } = useFormHelper<'email' | 'email-confirm' | 'password'>();
  // Both codes put their text under the email field, but the button for a forgotten password comes
  // up for email-must-be-unique alone, as that person may already have an account.
  const emailError = problem('email-must-be-unique', 'email-refused');
  // On a small phone the field has moved out of sight by the time that the cloud refuses it.
  useEffect(() => {
    // Runs when emailError changes, not on each render. Were focus to get a new identity per
    // render, typing a correction while the error stands would pull the cursor back here from
    // other fields.
    if (emailError !== undefined) focus('email');
  }, [emailError, focus]);
  const email = useSharedField('email');
  const confirmation = useSharedField('email-confirm');
  // An empty field counts as not filled in yet, so there is no mismatch while either is empty.
  // Once both hold text, doEmailsMatch decides, even halfway through typing the second address.
  const isMismatch =
    (email.value ?? '') !== '' &&
    (confirmation.value ?? '') !== '' &&
    !doEmailsMatch(email.value, confirmation.value);
  return (
    <>
      <Names onNext={() => focus('email')} />
      <EmailField
        {...email}
        ref={register('email')}
        error={emailError}
        onNext={() => focus('email-confirm')}
      />
      {problem('email-must-be-unique') !== undefined && <ForgotPasswordButton />}
      <EmailField
        {...confirmation}
        ref={register('email-confirm')}
        label={t('session-create.confirm-email')}
        error={isMismatch ? t('session-create.email-match-error') : undefined}
        onNext={() => focus('password')}
      />
      <PasswordValidator
        ref={register('password')}
        password={useSharedField('password')}
        confirmation={useSharedField('password-confirm')}
        onSubmit={submit}
      />
    </>
  );
}

interface AgreementButtonProps {
  readonly html: string;
  readonly children: string;
}

/**
 * The whole document travels as a string in the route params, so one screen can show any of them.
 */
const AgreementButton = ({ html, children }: AgreementButtonProps) => (
  <Pressable fades accessibilityRole="link" onPress={() => navigate('session.html-screen', { html })}>
    <Text style={['semibold', 'text-water', 'text-center']}>{children}</Text>
  </Pressable>
);

function LegalFooter() {
  const t = useT();
  return (
    <View style="align-center">
      <Text style={['text-muted', 'text-center']}>{t('session-create.terms-prefix')}</Text>
      <View style={['row', 'wrap', 'center-center', { columnGap: 8 }]}>
        <AgreementButton html={eula()}>{t('session-create.terms-of-service')}</AgreementButton>
        <Text style="text-muted">{t('session-create.terms-and')}</Text>
        <AgreementButton html={gdpr()}>{t('session-create.privacy-policy')}</AgreementButton>
      </View>
    </View>
  );
}

/**
 * The button stays disabled until isFormValid holds; useTracked renders again when that answer
 * changes.
 */
export function CreateAccountScreen() {
  const t = useT();
  const isValid = useTracked(isFormValid);
  const problem = useProblem();
  return (
    <AskScreen>
      <DoneNotice />
      <InputForm />
      <Notice>{problem('account-refused', 'no-network', 'cloud-trouble')}</Notice>
      <AskButton disabled={!isValid} onPress={submit}>
        {t('create-account')}
      </AskButton>
      <LegalFooter />
    </AskScreen>
  );
}
