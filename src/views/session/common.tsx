import {
  ActivityIndicator,
  Button,
  Icon,
  KeyboardAwareScrollView,
  Screen,
  Text,
  TextButton,
  View,
  useField,
} from '@/components/core';
import type { SessionData, SessionProblem } from '@/schema/forms/session';
import { type TextKey, useT } from '@/locales/core';
import { clear, useRead } from '@/db/core';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { navigate } from '@/navigators/core';
import { stopAsking } from '@/data/session';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/styles/core';

const problemTexts: Readonly<Record<SessionProblem, TextKey>> = {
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
  return (...wanted: readonly SessionProblem[]) =>
    problem !== undefined && wanted.includes(problem) ? t(problemTexts[problem]) : undefined;
}

/** Keeps what a field holds where all these screens find it. Whoever types has read what was wrong. */
export function useSharedField(name: keyof SessionData) {
  const { value, onValueChange } = useField(['forms', 'session', 'data', name]);
  return {
    value,
    onValueChange: (text: string | undefined) => {
      onValueChange(text);
      clear('forms.session.state.errors');
    },
  };
}

interface ColumnProps {
  readonly style?: StyleRef;
  readonly children: ReactNode;
}

/** As wide as a phone, also on a tablet, and clear of the phone's lower edge. */
export const Column = ({ style, children }: ColumnProps) => (
  <View
    style={[
      'w-100%',
      'align-self-center',
      'ph-20',
      'pt-20',
      { maxWidth: 480, gap: 16, paddingBottom: 20 + useSafeAreaInsets().bottom },
      style,
    ]}
  >
    {children}
  </View>
);

/** A screen with a few fields and one thing to do. */
export const FormScreen = ({ children }: { readonly children: ReactNode }) => (
  <Screen blur={stopAsking}>
    <KeyboardAwareScrollView>
      <Column>{children}</Column>
    </KeyboardAwareScrollView>
  </Screen>
);

interface NoticeProps {
  readonly look?: 'alarm' | 'leaf';
  readonly children: string | undefined;
}

/** What went wrong, or well, with the form as a whole. */
export const Notice = ({ look = 'alarm', children }: NoticeProps) =>
  children !== undefined && (
    <View
      accessibilityRole="alert"
      style={['row', 'align-center', 'r-16', 'p-16', `bg-${look}-ground`, { gap: 12 }]}
    >
      <Icon
        name={look === 'alarm' ? 'alert-circle' : 'check-circle'}
        style={`color-${look}`}
        accessibilityLabel=""
      />
      <Text style={['flex-1', `text-${look}`]}>{children}</Text>
    </View>
  );

interface AskButtonProps {
  readonly onPress: () => void;
  readonly disabled?: boolean;
  readonly children: string;
}

/** Asks the cloud for what the form is for, and shows that it does. */
export function AskButton({ children, ...props }: AskButtonProps) {
  const { colors } = useTheme();
  const isBusy = useRead('forms.session.state.busy?') === true;
  return (
    <Button {...props} accessibilityLabel={children}>
      {isBusy ? <ActivityIndicator size="small" color={colors.ink} /> : children}
    </Button>
  );
}

export const ForgotPasswordButton = () => (
  <TextButton onPress={() => navigate('session.forgot-password')}>
    {useT()('session.forgot-password')}
  </TextButton>
);
