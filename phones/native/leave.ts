import { pocket } from './given';

export const leaveFor = (name: string) =>
  pocket.answers[name.replace('android.permission.', '')] ?? 'granted';

export const isAllowed = (name: string): boolean => leaveFor(name) === 'granted';
