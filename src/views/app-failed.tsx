import { Button, ErrorBoundary, Failure, type FallbackProps, Nothing, View } from '@/components/core';
import { logOut } from '@/data/session/logout';
import { useStopButtons } from '@/components/sprinkler-timer/stop-button';
import { useT } from '@/locales/core';

const StopButtons = () =>
  useStopButtons(true).map(({ label, ...button }) => (
    <Button key={label} {...button}>
      {label}
    </Button>
  ));

/** In place of the whole app when even the way between its screens can't be drawn. The water can be stopped all the same. */
export function AppFailed({ error, reset }: FallbackProps) {
  const t = useT();
  const leave = () => {
    logOut();
    reset();
  };
  return (
    <View role="main" style={['app-background', 'p-20', { gap: 16 }]}>
      <Failure error={error} reset={reset} />
      <ErrorBoundary fallbackComponent={Nothing}>
        <StopButtons />
      </ErrorBoundary>
      <Button look="text" onPress={leave}>
        {t('log-out')}
      </Button>
    </View>
  );
}
