import { ActivityIndicator, EmptyList, OutlineButton } from '@/components/core';
import { navigate } from '@/lib/navigation';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** Leads back to the help that people came from, or to its beginning. */
export function BackToHelpButton() {
  const hw_match = useRead('forms.help.hw_match');
  return (
    <OutlineButton
      logId={`back-to-help-${hw_match ?? ''}`}
      onPress={() =>
        hw_match === undefined ? navigate('my-tavlo.help') : navigate('my-tavlo.help.device', { hw_match })
      }
    >
      {useT()('help.back-to-help-center')}
    </OutlineButton>
  );
}

/** Stands where a page of the help would be, or still will be. */
export function NotFound() {
  const t = useT();
  if (useRead('forms.help.loading?') === true) return <ActivityIndicator />;
  return (
    <EmptyList title={t('help.content-not-found')} text={t('help.sorry-content-not-found')}>
      <BackToHelpButton />
    </EmptyList>
  );
}
