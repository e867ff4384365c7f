import { checks, stories, takeAll } from './steps';

void takeAll([...checks, stories]);
