import { clear, closeModal, read, showModal, write } from '@/db/core';
import { animateLayoutChange } from '@/components/motion';

/** The dialog for a delay of some days. */
export const daysModal = 'rain-delay-2-plus';

export function openRainChoices(): void {
  write('forms.home.show-rain-buttons', true);
  animateLayoutChange();
}

/** A choice that failed is still there to be tried again. */
export function openDays(): void {
  write('forms.home.rain-delay-days', read('forms.home.rain-delay-days', 2));
  showModal(daysModal);
}

export function closeRainChoices(): void {
  clear('forms.home.show-rain-buttons', 'forms.home.rain-delay-days');
  closeModal(daysModal);
  animateLayoutChange();
}
