import { hello } from './behaviours/hello';
import type { Behaviour } from './device';

/** What a device can do, by its hardware version. */
export const behavioursOf = (_hardwareVersion: string): readonly Behaviour[] => [hello];
