/*
 * Puts name, start, run time and interval of a basic program below each other. It keeps no state:
 * the start and the interval are changed through the form's changeProgram, and the page shows the
 * result when it is given the changed program. The name field gets no props, so it does not depend
 * on the program passed in here.
 */
import { Page, Section, SectionTitle, View } from '@/components/core';
import { BasicInterval } from './basic-interval';
import { BasicStartTime } from './basic-start-time';
import { BasicZone } from './basic-zone';
import { DeviceHeading } from '@/views/programs/components/device-heading';
import type { ProgramFacts } from '@/views/programs/components/facts';
import { ProgramName } from '@/views/programs/components/program-name';
import { useT } from '@/locales/core';

/** All of a basic program on one page. */
export function BasicProgram({ device, program }: ProgramFacts) {
  const t = useT();
  return (
    <Page>
      <DeviceHeading device={device} />
      <ProgramName />
      <BasicStartTime title={t('program-edit.program-start-time')} program={program} />
      <View style={{ gap: 8 }}>
        <SectionTitle>{t('program-edit.how-long')}</SectionTitle>
        <BasicZone device={device} program={program} name="basic-edit-zone-list" />
      </View>
      <Section title={t('basic-programs.program-frequency')}>
        <View style="pv-10">
          <BasicInterval frequency={program.frequency ?? {}} />
        </View>
      </Section>
    </Page>
  );
}
