/*
 * Translates single field values between the form the app works with and the one that goes over
 * the wire. The helpers build small one-argument functions, and the two tables at the end file
 * these under a message name, a dot and a field name: `encode` for what goes out, `decode` for
 * what comes in. Shape takes its types from the same tables, an encoder's parameter or a decoder's
 * result, so changing a function here also changes what callers may pass or get. Encoders of times
 * throw on text they can't read, while their decoders leave such a value out.
 */
import {
  type TimeValue,
  datetime,
  minsFromMidnightToString,
  startTimeToMinutesInDay,
  toIso,
} from '@/util/time';
import { bitwiseToVec, vecToBitwise } from './bitwise-vectors';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { bytesToText, intToIpStr, ipStrToInt } from '@/util/bytes';
import { TranscodingError } from '../common';

/**
 * Both ends are included: from 33 to 63 gives 31 numbers, from 0 to 6 gives seven.
 */
const numbersFrom = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);

/**
 * Encoding and decoding of program flags both use this one list, so a change to its order or
 * length affects both directions at once.
 */
export const programFlags = ['a', 'b', 'c', 'd', 'e', 'f', 'g'] as const;
const weekdays = numbersFrom(0, 6);
const zones1To32 = numbersFrom(1, 32);
const zones33To63 = numbersFrom(33, 63);
const accessories = numbersFrom(0, 31);

/**
 * Takes the list first and the selection later, so that what it returns needs one argument and
 * fits into the encode table.
 */
const maskOf =
  <Item>(items: readonly Item[]) =>
  (selected: readonly Item[]) =>
    vecToBitwise(items, selected);
/**
 * The way back from `maskOf`. A field that goes both ways needs the same list in both, or the
 * items read would differ from those written.
 */
const itemsOf =
  <Item>(items: readonly Item[]) =>
  (mask: number) =>
    bitwiseToVec(items, mask);

/**
 * With `string` given outright the app may pass plain strings; inferred from the constant list,
 * the type would admit just its seven letters.
 */
const setActiveProgramsToNum = maskOf<string>(programFlags);
const numToSetActivePrograms = itemsOf<string>(programFlags);
const zone1To32ToNum = maskOf(zones1To32);
const numToZone1To32 = itemsOf(zones1To32);

/** A time that can't be read must not become one at which nobody wanted to water. */
function minutesOf(time: string): number {
  // The test is for undefined and not for a falsy value, because 0 minutes is a time too:
  // midnight.
  const minutes = startTimeToMinutesInDay(time);
  if (minutes === undefined) throw new TranscodingError(`Not a start time: "${time}"`);
  return minutes;
}

/**
 * One unreadable time makes the whole list fail, so a schedule doesn't go out with a start time
 * silently missing.
 */
const stringsToMinutesFromMidnight = (times: readonly string[]) => times.map(minutesOf);
/**
 * Numbers from 1440 up lie beyond the day and are dropped before formatting: [360, 1440] yields
 * one string. The result can thus be shorter than the input, and positions in the two need not
 * agree.
 */
const minsFromMidnightToStrings = (minutes: readonly number[]) =>
  minutes.filter(minute => minute < 24 * 60).map(minsFromMidnightToString);

/** An address or serial number, with or without marks between its bytes. */
const macToBytes = (mac: string) => hexToBytes(mac.replace(/[^\da-z]/gi, ''));

/**
 * Cuts off fractions of a second, as the field counts whole ones: 12.9 becomes 12.
 */
const toSeconds = (time: TimeValue) => Math.trunc(datetime(time).toSeconds());
/** 0 is how devices say that there is no such day. */
const fromSeconds = (seconds: number) => (seconds === 0 ? undefined : toIso(seconds * 1000));
/** As it is written: its offset tells the time at the device, which may be far from the phone. */
function checkedIso(text: string): string {
  // Validity is all that is taken from the parsed time; the text itself goes on, since formatting
  // it anew could change its offset.
  if (!datetime(text).isValid) throw new TranscodingError(`Not a time: "${text}"`);
  return text;
}
/**
 * The lenient counterpart of `checkedIso`: a time that a device sends and that can't be read
 * becomes undefined, and the other fields of its message stay usable.
 */
const isoIfValid = (text: string) => (datetime(text).isValid ? text : undefined);

/**
 * Between the app's form of a value and that of its field, by the field's full name. What is not listed is the same
 * in both.
 */
export const transcoders = {
  encode: {
    'GetApList.macAddress': utf8ToBytes,
    'GetApList.password': utf8ToBytes,
    'GetApList.sshPassword': utf8ToBytes,
    'ManualModeParams.activeProgramFlags': setActiveProgramsToNum,
    'Message.id': macToBytes,
    'NetworkConnect.ipv4Address': ipStrToInt,
    'NetworkConnect.ipv4Gateway': ipStrToInt,
    'NetworkConnect.ipv4PrimaryDns': ipStrToInt,
    'NetworkConnect.ipv4SecondaryDns': ipStrToInt,
    'NetworkConnect.ipv4SubnetMask': ipStrToInt,
    'NetworkConnect.passphrase': utf8ToBytes,
    'NetworkConnect.ssid': utf8ToBytes,
    'NextStartTime.nextStartTimeIso8601': checkedIso,
    'ProgramSchedule.startTimesMinsFromMidnight': stringsToMinutesFromMidnight,
    'ProgramType_DayOfWeek.dayFlags': maskOf(weekdays),
    'ProgramType_Interval.intervalStartTimeIso8601': checkedIso,
    'SetActivePrograms.activeProgramFlags': setActiveProgramsToNum,
    'SetDateTime.currentTimeIso8601': checkedIso,
    'SetNetworkEncKey.networkEncKey': utf8ToBytes,
    'SetProgramSchedule.startDateSecEpochUtc': toSeconds,
    'SetProgramSchedule.startTimesMinsFromMidnight': stringsToMinutesFromMidnight,
    'SetProgramSchedule.stopDateSecEpochUtc': toSeconds,
    'SmartAccessory.firmwareVersion': (version: string) => Number.parseInt(version, 10),
    'SmartAccessory.serialNumber': macToBytes,
    'SmartAccessory.stationBitmapConfig': zone1To32ToNum,
    'SmartAccessory.stationBitmapPresent': zone1To32ToNum,
  },
  decode: {
    'ActivePrograms.activeProgramFlags': numToSetActivePrograms,
    'ApList.macAddress': bytesToHex,
    'ApListEntry.ssid': bytesToText,
    'FaultStatus.smartAccessoryFaultFlags': itemsOf(accessories),
    'FaultStatus.stationFaultFlags_0_31': numToZone1To32,
    'FaultStatus.stationFaultFlags_32_63': itemsOf(zones33To63),
    'ManualModeParams.activeProgramFlags': numToSetActivePrograms,
    'Message.id': bytesToHex,
    'NetworkConnect.ipv4Address': intToIpStr,
    'NetworkConnect.ipv4Gateway': intToIpStr,
    'NetworkConnect.ipv4PrimaryDns': intToIpStr,
    'NetworkConnect.ipv4SecondaryDns': intToIpStr,
    'NetworkConnect.ipv4SubnetMask': intToIpStr,
    'NetworkConnect.passphrase': bytesToText,
    'NetworkConnect.ssid': bytesToText,
    'NetworkServerStatus.ssid': bytesToText,
    'NextStartTime.nextStartTimeIso8601': isoIfValid,
    'NextStartTime.programFlags': numToSetActivePrograms,
    'ProgramSchedule.startTimesMinsFromMidnight': minsFromMidnightToStrings,
    'ProgramType_DayOfWeek.dayFlags': itemsOf(weekdays),
    'ProgramType_Interval.intervalStartTimeIso8601': isoIfValid,
    'SetActivePrograms.activeProgramFlags': numToSetActivePrograms,
    'SetNetworkEncKey.networkEncKey': bytesToText,
    'SetProgramSchedule.lastChangeDateSecEpochUtc': fromSeconds,
    'SetProgramSchedule.startDateSecEpochUtc': fromSeconds,
    'SetProgramSchedule.startTimesMinsFromMidnight': minsFromMidnightToStrings,
    'SetProgramSchedule.stopDateSecEpochUtc': fromSeconds,
    'SmartAccessory.firmwareVersion': String,
    'SmartAccessory.serialNumber': bytesToHex,
    'SmartAccessory.stationBitmapConfig': numToZone1To32,
    'SmartAccessory.stationBitmapPresent': numToZone1To32,
  },
} as const;
