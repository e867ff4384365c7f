import type { Zone } from '@/schema/device';
import type { ZoneQuestion } from '@/schema/landscape';
import { zoneHasShape } from './shape';

/** The questions about a zone in the order in which they are asked. */
export const zoneQuestions = [
  'soil-type',
  'plant-type',
  'sprinkler-type',
  'sprinkler-shape',
  'sunlight',
  'rainfall',
  'slope-type',
  'head-count',
] as const satisfies readonly ZoneQuestion[];

/** Whether the question fits the zone. Only sprinklers that throw their water have an area that can be drawn. */
export const isAsked = (question: ZoneQuestion, zone: Partial<Zone>): boolean =>
  question !== 'sprinkler-shape' || zoneHasShape(zone);

/** What is asked next about this zone; nothing after the last question. */
export const questionAfter = (question: ZoneQuestion, zone: Partial<Zone>): ZoneQuestion | undefined =>
  zoneQuestions.slice(zoneQuestions.indexOf(question) + 1).find(next => isAsked(next, zone));
