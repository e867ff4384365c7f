/** The way to the app's state for everybody outside this folder. */
export {
  clear,
  findMany,
  findOne,
  mergeRecs,
  read,
  type StoreEntry,
  update,
  watch,
  write,
  writeEntries,
} from './store';
export type { StorePath } from './path';
export { useCursor, useRead, useTracked, watchTracked } from './hooks';
export { clearMmkv, destroyAllMmkvInstances, readMmkv, writeMmkv, writeMmkvAsync } from './impl/mmkv';
export { closeModal, isShowingModal, showModal, topToActive } from './impl/modal';
export { isPro, readActiveDevice, readActiveDeviceId } from './derived';
