import type { TextKey } from '@/locales/core';
import type { ZoneQuestion } from '@/schema/landscape';

/** What the questions about a zone are called. */
export const titles = {
  'soil-type': 'soil-type',
  'plant-type': 'plant-type',
  'sprinkler-type': 'sprinkler-type',
  'sprinkler-shape': 'smart-attributes.sprinkler-shape',
  sunlight: 'sunlight',
  rainfall: 'rainfall',
  'slope-type': 'slope',
  'head-count': 'head-count',
} as const satisfies Readonly<Record<ZoneQuestion, TextKey>>;
