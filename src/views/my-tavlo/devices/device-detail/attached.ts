/*
 * Drives the screens for a pump, rain sensor or flow meter through the device-detail form kept in
 * the store. Focus opens the form from the device's record, changes are laid over the form's data,
 * and finishing saves the form and goes back. Nothing is read from or written to the form while it
 * holds a device with another id.
 */
import { type AttachedKind, withoutIdlePumps } from '@/data/attached/kinds';
import type { AttachedScreen, RouteName } from '@/schema/routes';
import { read, write } from '@/db/core';
import { savingModal, showWhile } from '@/data/form';
import type { AttachedFlow } from '@/data/attached/flow';
import { deviceDetailForm } from '@/data/device-form';
import { navigate } from '@/lib/navigation';
import { visitSignal } from '@/components/screen/current-visit';

const path = 'forms.device-detail.data';

/**
 * Kinds differ in the screens they have: only the pump has delays and only the flow meter has a
 * model. Asking to open a screen that a kind lacks does nothing.
 */
const routes: Readonly<Record<AttachedKind, { readonly [Screen in AttachedScreen]?: RouteName }>> = {
  pump: {
    zones: 'my-tavlo.device-detail.master-valve-selection',
    summary: 'my-tavlo.device-detail.master-valve-summary',
    delays: 'my-tavlo.device-detail.pump-delays',
  },
  'rain-sensor': {
    zones: 'my-tavlo.device-detail.rain-sensors.rain-sensors-zones-screen',
    summary: 'my-tavlo.device-detail.rain-sensors.rain-sensors-summary-screen',
  },
  'flow-meter': {
    summary: 'my-tavlo.device-detail.flow-meter-setup',
    model: 'my-tavlo.device-detail.flow-meter-setup.brands',
    zones: 'my-tavlo.device-detail.flow-meter-setup.zones',
  },
};

/** Saves what was changed, and returns to the device's page once it is. */
async function saveAndReturn(id: string): Promise<void> {
  // Taken before the wait, so that it belongs to the visit in which the save began. If that visit
  // ends during the save, people aren't pulled away from where they went.
  const visit = visitSignal();
  const saved = await showWhile(savingModal, deviceDetailForm.save());
  if (saved !== undefined && !visit.aborted) navigate('my-tavlo.device-detail', { id });
}

/** What is attached to a device that is in use. It is changed in the form of its page. */
export function settingsFlow(id: string): AttachedFlow {
  // The path is shared by all devices. With the form open for device a, a flow for device b gets
  // undefined here, and its changes are dropped.
  const device = () => {
    const edited = read(path);
    return edited?.id === id ? edited : undefined;
  };
  const change: AttachedFlow['change'] = next => {
    const edited = device();
    // What next returns is laid over the edited device, so it needs to hold only the fields that
    // change.
    if (edited !== undefined) write(path, { ...edited, ...next(edited) });
  };
  const known = () => read(['records', 'devices', id]);
  return {
    isSetUp: false,
    focus: () => {
      const record = known();
      if (record !== undefined) deviceDetailForm.open(record);
    },
    device,
    change,
    open: (kind, screen, params) => {
      const route = routes[kind][screen];
      if (route !== undefined) navigate(route, { 'device-id': id, ...params });
    },
    finish: kind => {
      // Has to come before the save, which would otherwise go out with the idle pumps still in the
      // form.
      if (kind === 'pump') change(edited => withoutIdlePumps(edited, known()));
      void saveAndReturn(id);
    },
  };
}
