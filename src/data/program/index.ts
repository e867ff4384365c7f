/** Watering programs: finding and naming them, and saving them in the cloud and on the device. */
export { deleteProgram, saveProgram } from './cloud';
export { moveProgramToSlot } from './move';
export { programUpdatedVia } from './notify';
export { findOneProgram, getProgramName, programDuration, unwateredZones } from './queries';
export { deleteProgramAndNotifyDevice, saveProgramAndNotifyDevice } from './saving';
