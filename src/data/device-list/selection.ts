import { clear, closeModal, read, write } from '@/db/core';
import { compactMap } from '@/util/collection';
import { navigate } from '@/lib/navigation';

/** From now on a press chooses devices for the map. */
export function startSelection(): void {
  closeModal();
  write('forms.device-list.multi-select?', true);
}

export function endSelection(): void {
  closeModal();
  clear('forms.device-list.multi-select?', 'forms.device-list.selected');
}

/** Adds the device to those chosen, or takes it back. */
export function selectDevice(id: string): void {
  const selected = read('forms.device-list.selected', []);
  const others = selected.filter(one => one !== id);
  write('forms.device-list.selected', others.length < selected.length ? others : [...selected, id]);
}

/** Shows the chosen devices on the map, or all that fit what is searched for when nobody is choosing. */
export function mapDevices(): void {
  closeModal();
  const isChoosing = read('forms.device-list.multi-select?') === true;
  const ids = isChoosing ? read('forms.device-list.selected', []) : undefined;
  navigate('my-tavlo.map-devices', compactMap({ ids, text: read('forms.device-list.search-text') }));
}
