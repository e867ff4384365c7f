/*
 * Supplies the Polish wording for flood sensors: the list, the battery line, and short alert
 * states with one instruction for when water is found. The table is typed against its English
 * counterpart through a type-only import, so nothing of the English texts is loaded at run time
 * from here.
 */
import type * as english from '../en/flood-sensors';
import type { TextsOf } from '../languages';

/**
 * Keys are looked up as exact strings and their prefix does not reveal the table:
 * 'for-you.sensors' lives here, not in forYou. In 'flood-sensor.battery' the caller's value
 * replaces %1$s, so "80%" gives "Bateria 80%"; the unit has to come with the value.
 */
export const floodSensors: TextsOf<'pl', typeof english.floodSensors> = {
  'for-you.sensors': 'Moje czujniki',
  'flood-sensor.home.none': 'Nie ma jeszcze czujników zalania',
  'flood-sensor.home.anywhere': 'Bez pomieszczenia',
  'flood-sensor.battery': 'Bateria %1$s',
  'flood-sensor.alert.water-detected': 'Wykryto wodę',
  'flood-sensor.alert.what-to-do': 'Zakręć główny zawór wody, a potem osusz czujnik.',
  'flood-sensor.alert.no-water-detected': 'Sucho',
  'flood-sensor.alert.high-temp-alert': 'Za ciepło',
  'flood-sensor.alert.low-temp-alert': 'Za zimno',
  'flood-sensor.alert.temp-alert': 'Sprawdź temperaturę',
  'flood-sensor.alert.temp-ok': 'Temperatura w normie',
  'flood-sensor.alert.silent': 'Brak zgłoszeń',
  'flood-sensor.alert.low-battery': 'Słaba bateria',
  'flood-sensor.alert.battery-good': 'Bateria znów w porządku',
  'flood-sensor.alert.device-connected': 'Znów online',
  'flood-sensor.alert.device-disconnected': 'Offline',
  'flood-sensor.alert.unknown-alert': 'Ten alert wymaga nowszej wersji aplikacji',
  'no-past-alerts': 'Niczego jeszcze nie zgłoszono',
};
