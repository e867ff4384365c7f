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
