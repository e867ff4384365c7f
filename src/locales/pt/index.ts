/*
 * Joins the separate Portuguese tables into the one object that represents the language. The
 * plural rule, countries, documents and regions have members of their own, while the interface
 * texts go into the list of areas. Members hand out their data through small functions, so an
 * imported constant is read when the function is called and not while this module is being
 * evaluated. The imports themselves are ordinary static ones, so loading this module still loads
 * the tables. No merging happens here; whoever reads the list receives separate tables.
 */
import { home, rainDelay } from './home';
import type { Language } from '../languages';
import { account } from './account';
import { alerts } from './alerts';
import { attached } from './attached';
import { basicPrograms } from './basic-programs';
import { bluetooth } from './bluetooth';
import { calendar } from './calendar';
import { catchCups } from './catch-cups';
import { chat } from './chat';
import { common } from './common';
import { countries } from './countries';
import { deviceList } from './device-list';
import { deviceNames } from './device-names';
import { deviceNetworks } from './device-networks';
import { deviceRows } from './device-rows';
import { deviceSettings } from './device-settings';
import { dials } from './dials';
import { documents } from './documents';
import { faults } from './faults';
import { feedback } from './feedback';
import { findDevice } from './find-device';
import { firmware } from './firmware';
import { floodSensors } from './flood-sensors';
import { forYou } from './for-you';
import { help } from './help';
import { helpLinks } from './help-links';
import { history } from './history';
import { icons } from './icons';
import { inputs } from './inputs';
import { landscape } from './landscape';
import { network } from './network';
import { newSmartWatering } from './new-smart-watering';
import { newZones } from './new-zones';
import { onboarding } from './onboarding';
import { partners } from './partners';
import { phone } from './phone';
import { place } from './place';
import { plurals } from '../plurals';
import { programCards } from './program-cards';
import { programTimes } from './program-times';
import { programs } from './programs';
import { push } from './push';
import { regions } from './regions';
import { session } from './session';
import { setUpSensors } from './set-up-sensors';
import { sharing } from './sharing';
import { shell } from './shell';
import { smartAttributes } from './smart-attributes';
import { smartWatering } from './smart-watering';
import { units } from './units';
import { watering } from './watering';
import { zones } from './zones';

/** Written by `npm run texts`. */
export const pt: Language = {
  // Hands over the rule itself without calling it. The tables write two forms per counted word,
  // such as "galão|galões", so the rule named here must tell two cases apart, in the order in
  // which the forms are written.
  plural: () => plurals.belowTwoAndMore,
  // Kept outside the areas list, so a search through the areas alone will not find country names.
  countries: () => countries,
  documents: () => documents,
  // Like the countries, this has its own member and must not be added to the areas as well.
  regions: () => regions,
  areas: [
    () => common,
    () => shell,
    () => home,
    () => programCards,
    () => programTimes,
    () => units,
    () => icons,
    () => rainDelay,
    () => forYou,
    () => inputs,
    () => session,
    () => push,
    () => watering,
    () => onboarding,
    () => findDevice,
    () => place,
    () => bluetooth,
    () => programs,
    () => basicPrograms,
    () => calendar,
    () => history,
    () => alerts,
    () => zones,
    () => catchCups,
    () => smartAttributes,
    () => smartWatering,
    () => account,
    () => partners,
    () => deviceList,
    () => feedback,
    () => floodSensors,
    () => help,
    () => deviceNames,
    () => deviceRows,
    () => deviceSettings,
    () => deviceNetworks,
    () => firmware,
    () => dials,
    () => faults,
    () => helpLinks,
    () => network,
    () => landscape,
    () => phone,
    () => setUpSensors,
    () => newZones,
    () => sharing,
    () => newSmartWatering,
    () => attached,
    () => chat,
  ],
};
