/*
 * Gathers the English text tables into one ordered list and builds the English language entry from
 * it. Each entry of the list is a small function, so putting the list together reads none of the
 * tables; a table is touched when its function is called. The same list serves twice: its type
 * yields the names a text can have, and its value becomes the areas of the language. A new table
 * therefore needs both an import and an entry in the list, since an import alone adds neither its
 * names nor its texts.
 */
import { home, rainDelay } from './en/home';
import type { Language } from './languages';
import type { NameIn } from '@/util/tables';
import { account } from './en/account';
import { alerts } from './en/alerts';
import { attached } from './en/attached';
import { basicPrograms } from './en/basic-programs';
import { bluetooth } from './en/bluetooth';
import { calendar } from './en/calendar';
import { catchCups } from './en/catch-cups';
import { chat } from './en/chat';
import { common } from './en/common';
import { deviceList } from './en/device-list';
import { deviceNames } from './en/device-names';
import { deviceNetworks } from './en/device-networks';
import { deviceRows } from './en/device-rows';
import { deviceSettings } from './en/device-settings';
import { dials } from './en/dials';
import { faults } from './en/faults';
import { feedback } from './en/feedback';
import { findDevice } from './en/find-device';
import { firmware } from './en/firmware';
import { floodSensors } from './en/flood-sensors';
import { forYou } from './en/for-you';
import { help } from './en/help';
import { helpLinks } from './en/help-links';
import { history } from './en/history';
import { icons } from './en/icons';
import { inputs } from './en/inputs';
import { landscape } from './en/landscape';
import { network } from './en/network';
import { newSmartWatering } from './en/new-smart-watering';
import { newZones } from './en/new-zones';
import { onboarding } from './en/onboarding';
import { partners } from './en/partners';
import { phone } from './en/phone';
import { place } from './en/place';
import { plurals } from './plurals';
import { programCards } from './en/program-cards';
import { programTimes } from './en/program-times';
import { programs } from './en/programs';
import { push } from './en/push';
import { session } from './en/session';
import { setUpSensors } from './en/set-up-sensors';
import { sharing } from './en/sharing';
import { shell } from './en/shell';
import { smartAttributes } from './en/smart-attributes';
import { smartWatering } from './en/smart-watering';
import { units } from './en/units';
import { watering } from './en/watering';
import { zones } from './en/zones';

/**
 * Every text of the app in English: the base that the other languages are laid over. Texts are short and plain. The
 * same thing has the same words everywhere, and a button is called like what it opens. The areas of the first screens
 * stand first, new ones at the end: none is read before a text of it shows.
 */
export const englishAreas = [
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
] as const;

/**
 * Derived from the list, so a text added to a listed table needs no second registration here. The
 * 'as const' on the list matters for this: it keeps a fixed tuple with the type of each function,
 * from which the names can be taken.
 */
export type TextName = NameIn<typeof englishAreas>;

/**
 * Typed as Language, so code that goes through this entry sees the general shape; the exact tables
 * are known from englishAreas. The plural rule has to fit texts that list two forms, as '%1$s
 * %1$[zone|zones] set up' does: 1 should give '1 zone set up' and 4 '4 zones set up'.
 */
export const en: Language = { plural: () => plurals.oneAndMore, areas: englishAreas };
