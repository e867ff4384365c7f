import { GroupDevices } from './group-devices';
import { OverlapWatering } from './overlap-watering';
import { Page } from '@/components/core';
import type { ProgramFacts } from './facts';
import { ProgramName } from './program-name';
import { ProgramSchedule } from './program-schedule';
import { StartTimes } from './start-times';
import { WaitingNotice } from './waiting-notice';
import { WateringBudget } from './watering-budget';
import { WateringDays } from './watering-days';
import { ZonesList } from './zones-list';

/** All of a program on one page. */
export const AdvancedProgram = ({ device, program }: ProgramFacts) => (
  <Page>
    <WaitingNotice device={device} program={program} />
    <ProgramName />
    <StartTimes program={program} />
    <ZonesList device={device} program={program} />
    <GroupDevices device={device} program={program} />
    <WateringDays device={device} program={program} />
    <ProgramSchedule device={device} program={program} />
    <OverlapWatering device={device} program={program} />
    <WateringBudget program={program} />
  </Page>
);
