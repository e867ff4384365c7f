import { read, useTracked } from '@/db/core';
import { placeOf } from './place';

/** Where the dialog of that id stands now. */
export const usePlaceOf = (id: string) =>
  useTracked(() => placeOf(id, read('common.showing-modal'), read('common.modal-stack', [])));
