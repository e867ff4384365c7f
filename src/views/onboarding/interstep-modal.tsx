/*
 * Shows the progress or failure of work between two steps, driven wholly by the state at
 * `interstepModalPath`. Whoever does the work writes its text, error and callbacks there; this
 * dialog only reads them.
 */
import { closeInterstep, interstepModalPath } from '@/data/onboarding/progress';
import { Dialog } from '@/components/core';
import { useIsShown } from '@/components/hooks/shown';
import { useRead } from '@/db/core';
import { useStopButtons } from '@/components/sprinkler-timer/stop-button';
import { useT } from '@/locales/core';

/** Says what is being done between two steps, or that it failed. Of all open screens only the top one shows it. */
export function InterstepModal() {
  const t = useT();
  const isShown = useIsShown();
  const state = useRead(interstepModalPath);
  const { status, error, 'retry-fn': retry, 'open-settings': openSettings } = state ?? {};
  // Each set-up screen brings its own copy and all read the same state, so without `isShown`
  // covered screens would open theirs too.
  const isOpen = isShown && state?.['show-modal'] === true;
  const stop = useStopButtons(isOpen);
  const cancel = { label: t('cancel'), logId: 'cancel-interstep', onPress: closeInterstep };
  // Without a retry function this stays undefined, and even an error then gets the stop and cancel
  // buttons used during work.
  const again = retry && ({ label: t('try-again'), look: 'main', onPress: retry } as const);
  const settings = openSettings && {
    label: t('app-settings'),
    logId: 'open-settings',
    onPress: () => void openSettings(),
  };
  return (
    <Dialog
      id="interstep"
      visible={isOpen}
      activityIndicator={error === undefined}
      onRequestClose={closeInterstep}
      buttons={
        error !== undefined && again ? [cancel, ...(settings ? [settings] : []), again] : [...stop, cancel]
      }
    >
      {error ?? status}
    </Dialog>
  );
}
