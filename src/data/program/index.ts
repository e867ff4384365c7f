/** Watering programs: finding and naming them, and saving them in the cloud and on the device. */
export { beginOn, longerInterval, nextInterval, shorterInterval, toBasicProgram } from './basic';
export { dayOfDevice, dayOnPhone } from './dates';
export { draftIn, loneDrafts, nameOfProgram, paramsOf, programDrafts } from './drafts';
export { moveProgramToSlot } from './move';
export { findOneProgram, getProgramName, programDuration, unwateredZones } from '@/data/schedule/queries';
export { runTimesOn, withRunTimesOn, withStations } from './run-times';
export { deleteProgramAndNotifyDevice, saveProgramAndNotifyDevice, saveWhereItIs } from './saving';
export { nextTurn } from './tidy';
export {
  type ProgramSlot,
  isSlotBasicProgrammable,
  ownPrograms,
  programRoute,
  programSlots,
  slotLetters,
  stationOfSlot,
} from '@/data/schedule/slots';
