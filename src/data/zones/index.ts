/** The zones of a device: which there are, how wet their soil is, and what waters them. */
export {
  addZones,
  editZones,
  getNonActiveZones,
  removeZones,
  saveZoneList,
  stopEditingZones,
  zonesIn,
} from './zone-list';
export { calculateWaterLevel, currentWaterLevel, isSoilTold, levelAt } from '@/data/landscape/soil-moisture';
export {
  enabledProgramsOf,
  findProgramsWithZone,
  hasNewerProgram,
  isProgramOverWatering,
  lastWateringEventStartTime,
  nextZoneStartTime,
  showsOverWateringIcon,
} from './programs';
export { createZone } from './create-zone';
export { deleteWholeProgram, isOnlyRunTime, runTimeOf, updateRuntimes } from './run-times';
export { changeZone, saveZonePhoto, useEditedZone } from './edited-zone';
export { flowTestMinutes, measureFlow } from './measure-flow';
export { getApplicationRate, getAverageLowQuarter, getDistributionUniformity } from './catch-cups';
export { cupTestMinutes, forgetCupTest, noteCupTest } from './cup-test';
