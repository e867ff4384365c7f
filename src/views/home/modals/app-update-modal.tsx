import { Dialog, Text } from '@/components/core';
import { clear, closeModal, read, readMmkv, showModalIfFree, useRead, writeMmkv } from '@/db/core';
import type { AppUpdate } from '@/schema/records';
import { fetchOnce } from '@/data/fetch';
import { installAddress } from '@/data/fetch/test-builds';
import { mapToCustomerString } from '@/util/strings';
import { openLink } from '@/lib/open-link';

const modal = 'app-update';
const skipped = ['common', 'skip-update'] as const;

const isSkipped = ({ build }: AppUpdate): boolean =>
  Number(build) <= Number(readMmkv(...skipped, 'string') ?? -Infinity);

/** Looks for a newer build, and offers one that nobody has skipped while no other dialog is open. */
export async function checkUpdate(signal: AbortSignal): Promise<void> {
  await fetchOnce('app-update', undefined, { signal, minutes: 10 });
  const update = read('records.app-update');
  if (update !== undefined && !isSkipped(update) && !signal.aborted) showModalIfFree(modal);
}

/** From now on nobody is offered this build, or an older one. */
function skip({ build }: AppUpdate): void {
  writeMmkv(...skipped, String(build));
  closeModal();
}

/** Unless it is installed by then, the next check finds the build again. */
function putAside(): void {
  clear('records.app-update');
  closeModal();
}

function install(update: AppUpdate): void {
  void openLink(installAddress(update));
  putAside();
}

/** Offers testers a newer build of the app. Its texts are for them, in English only. */
export function AppUpdateModal() {
  const update = useRead('records.app-update') ?? {};
  const { build, date, environment } = update;
  return (
    <Dialog
      id={modal}
      title="Update App?"
      buttons={[
        { label: 'Skip', logId: 'skip-update', onPress: () => skip(update) },
        { label: 'Later', logId: 'update-later', onPress: putAside },
        { label: 'Update', logId: 'update', look: 'main', onPress: () => install(update) },
      ]}
    >
      <Text style="h2">Update Info</Text>
      <Text style="base-text">{mapToCustomerString({ build, date, environment })}</Text>
      <Text style="caption">
        Note: 'Skip' means we will NOT ask you to update to this version again. 'Later' is like 5 minutes :P
      </Text>
    </Dialog>
  );
}
