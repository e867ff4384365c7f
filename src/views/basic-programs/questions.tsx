/*
 * Asks for a basic program in four steps: name, start time, frequency and run time, after which
 * the whole program opens in the editor. The screens pass on nothing but the route params; the
 * answers gather in the program form, which each screen changes as people answer. So a screen
 * reads its current answer from there, and going on needs no saving, except for the run time,
 * where a suggested value may not be stored yet.
 */
import { DeviceImage, StepperButtons, Text, View } from '@/components/core';
import { longerInterval, runTimesOn, shorterInterval, stationOfSlot, withStations } from '@/data/program';
import { safeZone, zoneTextNumberName } from '@/data/device';
import { BasicStartTime } from './basic-start-time';
import { Duration } from 'luxon';
import { ProgramName } from '@/views/programs/components/program-name';
import type { ProgramParams } from '@/schema/forms/programs';
import { Question } from './question';
import { WateringWheel } from '@/components/svg';
import { capitalize } from '@/util/strings';
import { changeProgram } from '@/data/program/form';
import { deviceIsa } from '@/models/device-models';
import { durationToMap } from '@/util/time';
import { intervalText } from '@/views/programs/descriptors';
import { stepInterval } from './basic-interval';
import { useIsShortWindow } from '@/components/hooks/short-window';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/**
 * The program being edited, shared by all the questions; it may be undefined, so each reader has a
 * fallback.
 */
const useProgram = () => useRead('forms.sprinkler-timer-program.data');

export function BasicProgramNameScreen(params: ProgramParams) {
  const t = useT();
  return (
    <Question
      params={params}
      question={t('basic-programs.program-name.question')}
      next="basic-programs.basic-program-start-time"
    >
      <ProgramName />
    </Question>
  );
}

/**
 * Without a start time there is no going on; a missing program counts as having none.
 */
export function BasicProgramStartTimeScreen(params: ProgramParams) {
  const t = useT();
  const program = useProgram();
  return (
    <Question
      params={params}
      question={t('basic-programs.what-start-time')}
      next="basic-programs.basic-program-frequency"
      disabled={(program?.start_times ?? []).length === 0}
    >
      <BasicStartTime program={program} />
    </Question>
  );
}

export function BasicProgramFrequencyScreen(params: ProgramParams) {
  const t = useT();
  // Needed for the picture alone, which is left out when there is no device or the window is
  // short.
  const device = useRead(['records', 'devices', params.device_id]);
  const text = intervalText(useProgram()?.frequency ?? {});
  const isShort = useIsShortWindow();
  return (
    <Question
      params={params}
      question={t('basic-programs.what-frequency')}
      next="basic-programs.basic-program-how-long"
    >
      {device && !isShort && (
        <DeviceImage useDefaultImage device={device} style={['r-50', { width: 200, height: 200 }]} />
      )}
      <Text accessibilityLiveRegion="polite" style={['h1', 'tabular', { fontSize: 28 }]}>
        {capitalize(text)}
      </Text>
      <View style="align-center">
        <StepperButtons
          signs
          onIncrease={stepInterval(longerInterval)}
          onDecrease={stepInterval(shorterInterval)}
        />
      </View>
    </Question>
  );
}

/** The dial stands there right away; who is content with it just goes on. */
const usualMinutes = 10;

export function BasicProgramHowLongScreen(params: ProgramParams) {
  const t = useT();
  const program = useProgram();
  const { device_id, 'program-letter': slot = '' } = params;
  const device = useRead(['records', 'devices', device_id]);
  const station = stationOfSlot(slot);
  // Narrowed to this device, since the station is then looked up by its number alone.
  const runTimes = program === undefined ? [] : runTimesOn(program, device_id);
  // Without an entry for this station the dial shows 10. A stored 0 is kept, because only a
  // missing value is replaced, and it disables the way on.
  const minutes = runTimes.find(entry => entry.station === station)?.run_time ?? usualMinutes;
  // Called at each change of the dial, and once more on going on, so that an untouched 10 is
  // stored too. The dial's parts are turned into minutes first: 1 hour and 30 minutes become 90,
  // and 30 seconds become 0.5.
  const set = (chosen: number) => changeProgram(edited => withStations(edited, device_id, [station], chosen));
  return (
    <Question
      params={params}
      question={t('basic-programs.how-long')}
      next="programs.edit"
      disabled={minutes === 0}
      onNext={() => set(minutes)}
    >
      {device && program && (
        <>
          <Text style={['h2', 'text-center']}>
            {zoneTextNumberName(device, safeZone(device, station) ?? station)}
          </Text>
          <WateringWheel
            {...durationToMap({ minutes }, ['hours', 'minutes', 'seconds'])}
            timeFormat={deviceIsa(device, 'device-feature/runs-seconds') ? 'hh-mm-ss' : 'hh-mm'}
            didChange={time => set(Duration.fromObject(time).as('minutes'))}
          />
        </>
      )}
    </Question>
  );
}
