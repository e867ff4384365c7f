import { EmptyList, Screen } from '@/components/core';
import { AddTimerButton } from './ways-out';
import { useT } from '@/locales/core';

/** Stands in the tabs that are about a timer, as long as there is none. */
export function NoTimerScreen() {
  const t = useT();
  return (
    <Screen>
      <EmptyList title={t('home.no-timers.title')} text={t('home.no-timers.body')}>
        <AddTimerButton />
      </EmptyList>
    </Screen>
  );
}
