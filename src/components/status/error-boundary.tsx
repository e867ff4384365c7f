import { Component, type ComponentType, type ReactNode } from 'react';
import { OutlineButton } from '../buttons/button';
import { Text } from '../text';
import { View } from '../view';
import { logError } from '@/lib/analytics';
import { error as logToConsole } from '@/util/log';
import { useT } from '@/locales/core';

export interface FallbackProps {
  readonly error: Error;
  /** Draws the children again. */
  readonly reset: () => void;
}

interface ErrorBoundaryProps {
  /** Stands in the place of what could not be drawn. */
  readonly fallbackComponent?: ComponentType<FallbackProps>;
  readonly children: ReactNode;
}

export function Failure({ error, reset }: FallbackProps) {
  const t = useT();
  return (
    <View accessibilityRole="alert" style={['flex-grow-1', 'center-center', 'p-20', { gap: 16 }]}>
      <Text style={['h2', 'text-center']}>{t('error')}</Text>
      {__DEV__ && <Text style="text-center">{error.message}</Text>}
      <OutlineButton onPress={reset}>{t('try-again')}</OutlineButton>
    </View>
  );
}

/** For what people can do without: nothing stands in its place. */
export const Nothing = () => null;

/** Keeps a failure to draw something from taking the whole app with it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { readonly error?: Error }> {
  static getDerivedStateFromError = (error: Error) => ({ error });

  override readonly state: { readonly error?: Error } = {};

  override componentDidCatch(error: Error): void {
    logToConsole('Could not draw a part of the screen:', error);
    logError({ ns: 'tavlo-app.components.core', function: 'error-boundary', message: error.message });
  }

  private readonly reset = () => this.setState({ error: undefined });

  override render(): ReactNode {
    const { fallbackComponent: Shown = Failure, children } = this.props;
    const { error } = this.state;
    return error === undefined ? children : <Shown error={error} reset={this.reset} />;
  }
}
