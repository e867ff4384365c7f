import { joinPresent } from '@/util/strings';
import { useRead } from '@/db/core';

/** What the valve that people are setting up is called, and where it is. */
export function useValveName(): string {
  const { derovive_device_name: name, derovive_location_name: place } =
    useRead('forms.my-tavlo.derovive-config.data') ?? {};
  return joinPresent([name, place], ' - ');
}
