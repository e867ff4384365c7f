/** What people tell of a zone, and what smart watering makes of it. */
export {
  currentDevice,
  currentStation,
  openZone,
  setSmartWatering,
  smartLandscapeDescriptionPrefix,
  smartZonePrefix,
  zoneForm,
} from './zone-form';
export {
  type ShapeKind,
  type ShapeMeasure,
  getGeometryType,
  measuresOf,
  shapeOfSprinkler,
  sprinklerShapeToText,
  zoneHasShape,
} from './shape';
export { answersOf, zoneToHeadCountText } from './texts';
