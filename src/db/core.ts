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
export type { Checked, StorePath, ValueAt } from './path';
export { useCursor, useRead, useTracked, watchTracked } from './hooks';
export { clearMmkv, destroyAllMmkvInstances, readMmkv, writeMmkv, writeMmkvAsync } from './impl/mmkv';
export { generateAppId, init } from './impl/init-memory-db';
export { keepsFetchesOf } from './impl/fetches-with-records';
export * from './records/account';
export * from './records/device';
export * from './records/help';
export * from './records/wifi';
export {
  closeModal,
  isModalOpen,
  isShowingModal,
  showModal,
  showModalIfFree,
  untilClosed,
} from './impl/modal';
export { isPro, isSignedIn, readActiveDevice, readActiveDeviceId, readDevice } from './derived';
