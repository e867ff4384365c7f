import { checks, inBrowser, takeAll } from './steps';

// The stories keep the whole machine busy, and the checks would only be slower beside them.
void takeAll(checks, [inBrowser]);
