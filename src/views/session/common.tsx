import { BusyButton, FormScreen, Notice, TextButton, useField } from '@/components/core';
import type { SessionData, SessionProblem } from '@/schema/forms/session';
import { type TextKey, useT } from '@/locales/core';
import { clear, useRead } from '@/db/core';
import type { ReactNode } from 'react';
import { navigate } from '@/lib/navigation';
import { stopAsking } from '@/data/session';

/** Empty fields say it themselves. */
type Told = Exclude<SessionProblem, 'incomplete'>;

const problemTexts: Readonly<Record<Told, TextKey>> = {
  'no-network': 'no-internet',
  'cloud-trouble': 'session.cloud-trouble',
  'login-refused': 'session.login-failure',
  'email-must-be-unique': 'session-create.email-unique-error',
  'email-refused': 'session-create.email-refused',
  'account-refused': 'session-create.account-refused',
  'email-not-found': 'session-forgot.email-not-found',
  'password-mismatch': 'password-match-error',
  'code-not-found': 'session-code.check-code',
  'password-weak': 'session-code.password-weak',
};

/** Gives the text of what went wrong, if it was one of these. */
export function useProblem() {
  const t = useT();
  const problem = useRead('forms.session.state.errors');
  return (...wanted: readonly Told[]) => {
    const told = wanted.find(one => one === problem);
    return told === undefined ? undefined : t(problemTexts[told]);
  };
}

/** What an empty field asks for once somebody wants to go on without it. */
const missing: { readonly [Name in keyof SessionData]?: TextKey } = {
  email: 'session.enter-email',
  password: 'session.enter-password',
  'reset-token': 'session-code.enter-it',
};

/** Keeps what a field holds where all these screens find it. Whoever types has read what was wrong. */
export function useSharedField(name: keyof SessionData) {
  const t = useT();
  const { value, onValueChange } = useField(['forms', 'session', 'data', name]);
  const isIncomplete = useRead('forms.session.state.errors') === 'incomplete';
  const ask = missing[name];
  return {
    value,
    error: isIncomplete && ask !== undefined && (value ?? '').trim() === '' ? t(ask) : undefined,
    onValueChange: (text: string | undefined) => {
      onValueChange(text);
      clear('forms.session.state.errors');
    },
  };
}

/** What the cloud has made for the person, wherever among these screens they are by then. */
export function DoneNotice() {
  const t = useT();
  const done = useRead('forms.session.done');
  return (
    done !== undefined && (
      <Notice look="leaf">
        {t(done === 'account-created' ? 'session.account-created' : 'session.password-reset-success')}
      </Notice>
    )
  );
}

/** A screen with a few fields and one thing to ask of the cloud; who leaves no longer waits for the answer. */
export const AskScreen = ({ children }: { readonly children: ReactNode }) => (
  <FormScreen blur={stopAsking}>{children}</FormScreen>
);

interface AskButtonProps {
  readonly onPress: () => void;
  readonly disabled?: boolean;
  readonly children: string;
}

/** Asks the cloud for what the form is for, and shows that it does. */
export function AskButton(props: AskButtonProps) {
  const isBusy = useRead('forms.session.state.busy?') === true;
  return <BusyButton {...props} busy={isBusy} />;
}

export const ForgotPasswordButton = () => (
  <TextButton onPress={() => navigate('session.forgot-password')}>
    {useT()('session.forgot-password')}
  </TextButton>
);
