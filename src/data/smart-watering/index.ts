/** What smart watering needs of a timer, and when it must not water. */
export {
  showModalIfNotSmartCapable,
  showSmartNeedsWeatherModal,
  smartNeedsWeatherModal,
} from './preconditions';
export {
  isValidTimeRestriction,
  noRestrictionsYet,
  openRestrictions,
  restrictedTime,
  restrictionsForm,
  withRestrictedTime,
  withWeekdayToggled,
} from './restrictions';
export { openSmartZones, setSmartStart, setSmartZones } from './zones';
