/*
 * Passes the host's time shift to `shiftTime` once, when it is imported.
 */
import { host } from './given';
import { shiftTime } from '../../tools/time';

shiftTime(host.timeShift);
