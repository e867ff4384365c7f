import { Row } from '@/components/core';
import { fetch } from '@/data/fetch';
import { useAttempt } from '@/components/attempt';
import { useT } from '@/locales/core';

/** The cloud has not given the programs, and the phone has kept none: nobody shall take the slots for empty. */
export function UnknownPrograms({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const [state, load] = useAttempt(() => fetch('sprinkler_timer_programs', deviceId));
  const isLoading = state === 'busy';
  return (
    <Row
      logId="load-programs"
      title={t(isLoading ? 'programs.loading' : 'programs.not-loaded')}
      sign="none"
      onPress={load}
      disabled={isLoading}
    />
  );
}
