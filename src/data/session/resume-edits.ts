import { accountForm } from '@/data/account';
import { deviceDetailForm } from '@/data/device-form';
import { restrictionsForm } from '@/data/smart-watering';
import { rulesForm } from '@/data/derovive/config';
import { zoneForm } from '@/data/landscape';

/**
 * What people have set and the cloud didn't have when the app was closed is still to be saved. They may be asked about
 * it, so nothing waits for that.
 */
export function resumeEdits(): void {
  for (const form of [accountForm, deviceDetailForm, restrictionsForm, rulesForm, zoneForm])
    void form.resume();
}
