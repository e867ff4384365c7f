import { checks, inBrowser, takeAll } from './steps';

void takeAll([...checks, inBrowser]);
