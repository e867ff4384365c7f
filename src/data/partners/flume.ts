import { connectPartner, disconnectPartner } from './account';
import type { FlumeDevice } from '@/schema/flume';
import { goBack } from '@/lib/navigation';
import { read } from '@/db/core';

/** What the partner calls a water meter, among the other things that people have there. */
const meterType = 2;

/** The water meters of everywhere that people have linked, each called like the place where it is. */
export const getFlumeDevices = (): readonly FlumeDevice[] =>
  Object.values(read('records.flume_locations', {})).flatMap(({ name, devices = [] }) =>
    devices.filter(({ type }) => type === meterType).map(meter => ({ ...meter, name: name ?? meter.name })),
  );

/** Opens the page on which people link their water meter. */
export const connectFlume = (signal: AbortSignal): Promise<void> =>
  connectPartner('flume', { title: 'flume', goOn: goBack, signal });

export const deleteFlume = (): Promise<void> => disconnectPartner('flume');
