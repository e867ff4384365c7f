/*
 * Gives each trait the texts and picture prefix that its screens share. The record must have an
 * entry for every `ZoneTrait`, so a new trait doesn't compile without one.
 */
import type { ComponentProps } from 'react';
import type { HelpOn } from '@/components/core';
import type { TextKey } from '@/locales/core';
import type { ZoneTrait } from '@/schema/onboarding';

/**
 * The three can differ for one trait: `slope` has the title `slope` but the help topic
 * `slope-type`.
 */
interface TraitTexts {
  readonly title: TextKey;
  /**
   * Taken from the prop of `HelpOn`, so only topics that it accepts compile.
   */
  readonly help: ComponentProps<typeof HelpOn>['topic'];
  /** What the names of its pictures begin with. */
  readonly picture: 'soil' | 'plant' | 'sprinkler' | 'sun' | 'rain' | 'slope';
}

/** How each question about all zones is asked. */
export const traitTexts: Readonly<Record<ZoneTrait, TraitTexts>> = {
  soil: { title: 'soil-type', help: 'soil-type', picture: 'soil' },
  plant: { title: 'plant-type', help: 'plant-type', picture: 'plant' },
  sprinkler: { title: 'sprinkler-type', help: 'sprinkler-type', picture: 'sprinkler' },
  sunlight: { title: 'sunlight', help: 'sunlight', picture: 'sun' },
  rainfall: { title: 'rainfall', help: 'rainfall', picture: 'rain' },
  slope: { title: 'slope', help: 'slope-type', picture: 'slope' },
};
