/** The run in progress, from what the device reports and how its programs are set up. */
export { getStations, isManualRun, nextStation } from './run';
export { type MetaWateringStatus, type RunInProgress, type StationArc, metaWateringStatus } from './meta';
export { useAtThisSecond, useWateringStatus } from './hooks';
