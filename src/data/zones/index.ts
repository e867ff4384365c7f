/** The zones of a device: which there are, how wet their soil is, and what waters them. */
export {
  addZones,
  editZones,
  getNonActiveZones,
  refreshZoneList,
  removeZones,
  saveZoneList,
  stopEditingZones,
  zonesIn,
} from './zone-list';
export {
  calculateWaterLevel,
  currentWaterLevel,
  getMoisturePercent,
  landscapeOf,
  levelAt,
} from './soil-moisture';
export {
  enabledProgramsOf,
  findProgramsWithZone,
  isProgramOverWatering,
  nextZoneStartTime,
  programsWithZone,
  showsOverWateringIcon,
} from './programs';
export { createZone } from './create-zone';
