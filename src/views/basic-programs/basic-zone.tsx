/*
 * Narrows the shared zone list down to the one station that belongs to the program's slot. If
 * safeZone finds no zone there, a bare entry with just the station number takes its place.
 */
import type { ProgramFacts } from '@/views/programs/components/facts';
import { ZonesList } from '@/views/programs/components/zones-list';
import { safeZone } from '@/data/device';
import { stationOfSlot } from '@/data/program';

interface BasicZoneProps extends ProgramFacts {
  readonly name: string;
}

/** How long the outlet of the program's slot is open. */
export function BasicZone({ device, program, name }: BasicZoneProps) {
  const station = stationOfSlot(program.program ?? '');
  const zone = safeZone(device, station) ?? { station };
  return <ZonesList device={device} program={program} name={name} only={[zone]} />;
}
