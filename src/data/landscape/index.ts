/** What people tell of a zone, and what smart watering makes of it. */
export {
  currentStation,
  openZone,
  resetLandscape,
  setSmartWatering,
  smartLandscapeDescriptionPrefix,
  smartZonePrefix,
  zoneForm,
} from './zone-form';
export {
  type Measures,
  type ShapeKind,
  type ShapeMeasure,
  drawnArea,
  drawnMeasures,
  getGeometryType,
  measuresOf,
  zoneHasShape,
} from './shape';
export { agreeToArea } from './agree';
export { isAsked, questionAfter, zoneQuestions } from './questions';
export { answersOf } from './texts';
export {
  calculateAdjustedStandardRuntime,
  changeRunTimeBy,
  efficiencyRange,
  estimatedCycles,
  getIntervalForMonth,
  isRunTimeAccurate,
} from './figures';
export { computedItems } from './computed-items';
export { type EditableItem, editableItemDetails, rangeOf, ranges } from './items';
export { landscapeOf } from './save-zone';
