import { navigate } from '@/navigators/core';

/** Both dialogs about the number of zones. */
export function ZonesModals() {
  return null;
}

/** There is nothing to water yet: leads to the zones. */
export const showNoZonesModal = (): void => navigate('zones.core');

/** A controller has more zones than it can water; told only while no other dialog is open. */
export function showMoreZonesThanNumStationsModal(): void {}
