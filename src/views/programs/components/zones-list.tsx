/*
 * Shows how long a program waters the zones of one device, and edits these times. A press puts the
 * zone into `asked` and opens the run time dialog; the minutes from there are written through
 * changeProgram for that zone, or for all zones when `asked` is undefined. With `only` the list is
 * limited to the given zones and loses its heading and the row for adding.
 */
import { Row, Section, TextButton, ZoneCircle, useIsFixed } from '@/components/core';
import { runTimesOn, withRunTimesOn, withStations } from '@/data/program';
import { DeviceHeading } from './device-heading';
import type { ProgramFacts } from './facts';
import type { Zone } from '@/schema/device';
import { ZoneRunTimeModal } from '@/components/sprinkler-timer/zone-run-time-modal';
import { byStation } from '@/models/sprinkler-timer';
import { changeProgram } from '@/data/program/form';
import { navigate } from '@/lib/navigation';
import { shortDuration } from '@/data/home/short-duration';
import { showModal } from '@/db/core';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { zoneName } from '@/data/device';

interface ZonesListProps extends ProgramFacts {
  /** Names the dialog of this list: several may stand on one screen, and one screen above another. */
  readonly name?: string;
  /** Also the zones that the program doesn't water. */
  readonly all?: boolean;
  /** Only these, without anything about the device as a whole. */
  readonly only?: readonly Zone[];
}

/** How long the program waters each zone of a device. */
export function ZonesList({ device, program, name = 'edit-zone-list', all = false, only }: ZonesListProps) {
  const t = useT();
  // Undefined before the first press, and also when one time is asked for all zones. For a zone
  // without a time the dialog gets 10 minutes to begin with; for all zones it gets none.
  const [asked, setAsked] = useState<Zone>();
  const zones = (device.zones ?? []).toSorted(byStation);
  const isFixed = useIsFixed();
  const runTimes = runTimesOn(program, device.id);
  // Undefined means that the program has no entry for the zone, which is not the same as a time of
  // 0.
  const minutesOf = ({ station }: Zone) => runTimes.find(entry => entry.station === station)?.run_time;
  // `only` wins over `all` and is shown as given, neither sorted nor filtered.
  const shown = only ?? (all ? zones : zones.filter(zone => minutesOf(zone) !== undefined));
  const modal = `${name}-${device.id}`;

  /** Without a zone the time is for all of them. */
  const ask = (zone?: Zone) => {
    setAsked(zone);
    showModal(modal);
  };
  // The dialog passes a number of minutes; the remove button of a row passes undefined to take the
  // time away.
  const set = (stations: readonly Zone[], minutes: number | undefined) =>
    changeProgram(edited =>
      withStations(
        edited,
        device.id,
        stations.map(({ station }) => station),
        minutes,
      ),
    );
  // Empties the entries of this device alone. Without any entries the heading then offers to add
  // all zones in place of clearing them.
  const clearAll = () => changeProgram(edited => withRunTimesOn(edited, device.id, []));
  // With a single zone there is nothing to choose, so both ways of adding ask for its time
  // directly. For zones 1, 2 and 3 `others` holds 2 and 3; for one zone or none it is empty.
  const [onlyZone, ...others] = zones;
  const addZones = () =>
    others.length === 0 ? ask(onlyZone) : navigate('programs.edit.add-zones', { device_id: device.id });

  const budget = program.budget ?? 100;
  // The budget is not multiplied in but written behind the time: 10 minutes at a budget of 120
  // stay 10 minutes, followed by the text for 120. At 100 nothing is added.
  const timeOf = (zone: Zone) => {
    const minutes = minutesOf(zone);
    if (minutes === undefined) return undefined;
    return `${shortDuration({ minutes })}${budget === 100 ? '' : t('budget-format', budget)}`;
  };
  return (
    <>
      <Section title={only === undefined ? t('zones') : undefined}>
        {only === undefined && (
          <DeviceHeading
            device={device}
            text={t('device-details.stations-setup', zones.length)}
            right={
              runTimes.length > 0 ? (
                <TextButton logId="clear-all" onPress={clearAll}>
                  {t('programs.clear-all')}
                </TextButton>
              ) : (
                <TextButton logId="add-all" onPress={() => ask(others.length === 0 ? onlyZone : undefined)}>
                  {t('add-all')}
                </TextButton>
              )
            }
          />
        )}
        {shown.map(zone => (
          <Row
            key={zone.station}
            logId="zone-run-time"
            left={<ZoneCircle station={zone.station} />}
            title={zoneName(device, zone)}
            value={timeOf(zone)}
            sign="add"
            onPress={() => ask(zone)}
            onRemove={minutesOf(zone) === undefined ? undefined : () => set([zone], undefined)}
          />
        ))}
        {only === undefined && shown.length < zones.length && !isFixed && (
          <Row logId="add-zones" title={t('programs.modify-add-zones')} sign="add" onPress={addZones} />
        )}
      </Section>
      <ZoneRunTimeModal
        id={modal}
        device={device}
        zone={asked}
        runTime={asked && (minutesOf(asked) ?? 10)}
        onAddRuntime={minutes => set(asked ? [asked] : zones, minutes)}
      />
    </>
  );
}
