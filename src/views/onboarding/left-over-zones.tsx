/*
 * Lists the given zones as a question page, leaving question and buttons to the caller, whose
 * remaining props go to `StepScreen` untouched.
 */
import { Row, Section, ZoneCircle } from '@/components/core';
import type { ComponentProps } from 'react';
import { StepScreen } from './step-screen';
import type { Zone } from '@/schema/device';
import { zoneName } from '@/data/device';

/**
 * `children` is left out because the list of zones takes that place; passing other content is a
 * type error.
 */
interface LeftOverZonesProps extends Omit<ComponentProps<typeof StepScreen>, 'children'> {
  readonly zones: readonly Zone[];
}

/** The zones that people have left without something, before they go on. */
export const LeftOverZonesScreen = ({ zones, ...screen }: LeftOverZonesProps) => (
  <StepScreen {...screen}>
    <Section>
      {zones.map(zone => (
        <Row
          key={zone.station}
          left={<ZoneCircle station={zone.station} />}
          title={zoneName({ id: '' }, zone)}
        />
      ))}
    </Section>
  </StepScreen>
);
