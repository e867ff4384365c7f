import { Row } from '@/components/core';
import { useLoadPrograms } from '../use-load-programs';
import { useT } from '@/locales/core';

/** The cloud has not given the programs, and the phone has kept none: nobody shall take the slots for empty. */
export function UnknownPrograms({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const [isLoading, load] = useLoadPrograms(deviceId);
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
