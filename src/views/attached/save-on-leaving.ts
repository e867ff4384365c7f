import type { AttachedFlow } from '@/data/attached/flow';
import type { RemovalEvent } from '@/components/screen/screen';
import { deviceDetailForm } from '@/data/device-form';
import { saveBeforeLeaving } from '@/components/core';

/** Who goes back from a setting has set it all the same; a set-up saves when it goes on. */
export const saveOnLeaving =
  ({ isSetUp }: AttachedFlow) =>
  (event: RemovalEvent): void => {
    if (!isSetUp) saveBeforeLeaving(event, deviceDetailForm);
  };
