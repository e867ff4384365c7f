/*
 * Runs the steps listed as checks, one command for all.
 */
import { checks, takeAll } from './steps';

void takeAll(checks);
