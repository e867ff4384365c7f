/*
 * Edits where a device stands, in one of three ways: a room for a flood sensor, a point on the
 * map, or a postal address. All three write to the device form in the store, which is saved when
 * the screen is left. The last address typed is also kept in the store, apart from any device, and
 * offered on focus when another device has a different one. Remembering it has to come before the
 * save, because it compares the form with the stored record.
 */
import type { Address, DeviceRecord } from '@/schema/device';
import { Page, Screen, Text, View, saveBeforeLeaving, useField } from '@/components/core';
import { ReuseAddressModal, showReuseAddressModal } from '@/components/place/reuse-address';
import { changeAddress, deviceDetailForm } from '@/data/device-form';
import { isPro, read, useRead, write } from '@/db/core';
import { AddressForm } from '@/components/place/address-form';
import { PlaceMap } from '@/components/place/place-map';
import { RoomChoice } from '@/components/flood-sensor/room-choice';
import type { RouteTable } from '@/schema/routes';
import { deviceIsa } from '@/models/device-models';
import { isEqual } from '@/util/equal';
import { pointAt } from '@/lib/geolocation';
import { useEditedDevice } from './use-edited-device';
import { useT } from '@/locales/core';

/**
 * The form that all parts of this screen share. The paths below are built from it, so they have to
 * match the shape of that form.
 */
const formPath = 'forms.device-detail.data';

/**
 * A plain read and not a hook, so it can be called from the focus handler as well as while
 * rendering.
 */
const isOnMap = (deviceId: string) =>
  deviceIsa(read(['records', 'devices', deviceId]), 'device-feature/coordinate-location');

/**
 * The country is ignored, so an address with only a country and blanks elsewhere still counts as
 * empty. So does {}, since every() holds for an empty list.
 */
const isEmpty = ({ country: _country, ...rest }: Address) =>
  Object.values(rest).every(part => part === undefined || part.trim() === '');

const isInRoom = (deviceId: string) =>
  deviceIsa(read(['records', 'devices', deviceId]), 'device-model/flood-sensor');

/** Professionals set up devices in many gardens: their last address is seldom the next one. */
function offerLastAddress(deviceId: string): void {
  const device = read(['records', 'devices', deviceId]);
  // Without a stored record there is nothing to compare the last address with, so nothing is
  // offered.
  if (device === undefined) return;
  const last = read('common.last-used-address');
  // Devices placed on the map or in a room show no address form, so an offered address would have
  // nowhere to go.
  const hasAddress = !isOnMap(deviceId) && !isInRoom(deviceId);
  if (last !== undefined && !isPro() && hasAddress && !isEqual(last, device.address)) {
    showReuseAddressModal();
  }
}

/** What was typed for one device is offered for the next. */
function rememberAddress(deviceId: string): void {
  const address = read(`${formPath}.address`);
  const before = read(['records', 'devices', deviceId, 'address']);
  // Only an address that was really changed is kept. Merely opening the screen of a device leaves
  // the remembered address as it was, and clearing the fields doesn't wipe it.
  if (address !== undefined && !isEmpty(address) && !isEqual(address, before)) {
    write('common.last-used-address', address);
  }
}

/** A flood sensor's alarm names its room. */
function Room({ device }: { readonly device: DeviceRecord }) {
  // The choice goes into the form's location_name. If the picker reports no room, the device's
  // current name is put back instead.
  const { value, onValueChange } = useField(`${formPath}.location_name`);
  return (
    <Page>
      <View style={['card', 'pv-0']}>
        <RoomChoice value={value} onValueChange={room => onValueChange(room ?? device.location_name)} />
      </View>
    </Page>
  );
}

/** Where the device stands: an address, or a point on the map for what is far from any street. */
export function DeviceAddressScreen({ id }: RouteTable['my-tavlo.device-detail.device-location']) {
  const t = useT();
  const device = useEditedDevice(id);
  const isHub = device?.type === 'bridge';
  // Before the form holds an address, the fields get an empty object to work with.
  const address = useRead(`${formPath}.address`) ?? {};
  // Typing and reusing the last address both go through this one function, so they change the form
  // in the same way.
  const change = (changed: Address) => changeAddress(id, changed);
  // Longitude comes first in the stored pair. The order matters: swapped values would still be
  // numbers, but mark another spot.
  const [longitude, latitude] = device?.location?.coordinates ?? [];
  // Both halves are needed for a place. The test is against undefined, so a coordinate of 0, on
  // the equator or the prime meridian, remains valid.
  const place = longitude === undefined || latitude === undefined ? undefined : { longitude, latitude };
  return (
    <Screen
      focus={() => offerLastAddress(id)}
      blur={() => rememberAddress(id)}
      beforeRemove={event => {
        // After the save nobody could tell a new address from the one before.
        rememberAddress(id);
        // Passes on the navigation event together with the form, so that the edits are dealt with
        // before the screen goes.
        saveBeforeLeaving(event, deviceDetailForm);
      }}
    >
      {device === undefined ? null : isInRoom(id) ? (
        <Room device={device} />
      ) : isOnMap(id) ? (
        <PlaceMap
          place={place}
          onMoved={region =>
            write([
              [`${formPath}.location`, pointAt(region)],
              [`${formPath}.force_attributes`, true],
            ])
          }
        />
      ) : (
        <Page>
          <ReuseAddressModal onReuse={change} />
          <Text style={['base-text', 'text-muted', 'ph-4']}>
            {t(isHub ? 'onboarding.location.hub' : 'address.need-to-know-postal-code')}
          </Text>
          <AddressForm address={address} onChange={change} />
        </Page>
      )}
    </Screen>
  );
}
