import { clear, read, write } from '@/db/core';
import { debounce } from '@/util/debounce';
import { fetchDevices } from './fetches';

/** The phone's own devices are there at once; the cloud is asked when the person stops for a moment. */
const quietMs = 400;

const askCloud = debounce(quietMs, () => {
  if (read('forms.device-list') !== undefined) void fetchDevices();
});

/** Narrows the list to what the text is part of; an empty field shows all again. */
export function searchFor(text: string | undefined): void {
  if ((text ?? '').trim() === '') clear('forms.device-list.search-text');
  else write('forms.device-list.search-text', text);
  askCloud();
}

/** Opens the field to search in, or closes it with all that was searched for. */
export function toggleSearch(): void {
  const isOpen = read('forms.device-list.searching?') === true;
  write('forms.device-list.searching?', !isOpen);
  if (isOpen) searchFor(undefined);
}
