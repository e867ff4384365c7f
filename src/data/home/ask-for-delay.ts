import { clear, closeModal, showModal } from '@/db/core';

export const rainDelayModal = 'rain-delay';

/** A choice that failed is still there to be tried again. */
export const askForRainDelay = (): void => showModal(rainDelayModal);

export function closeRainDelay(): void {
  clear('forms.home.rain-delay-hours', 'forms.home.rain-delay-days');
  closeModal(rainDelayModal);
}
