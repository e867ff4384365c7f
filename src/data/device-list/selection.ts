import { clear, closeModal, read, write } from '@/db/core';
import { listDevices } from './devices';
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

/** Shows the chosen devices on the map, or all that are listed when nobody is choosing. */
export function mapDevices(isWanted: Parameters<typeof listDevices>[0]): void {
  closeModal();
  const isChoosing = read('forms.device-list.multi-select?') === true;
  const ids = isChoosing
    ? read('forms.device-list.selected', [])
    : [...new Set(listDevices(isWanted).map(({ id }) => id))];
  navigate('my-tavlo.map-devices', { ids });
}
