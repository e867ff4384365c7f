import { startMorning } from './time';

startMorning();
