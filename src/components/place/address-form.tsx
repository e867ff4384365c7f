/*
 * Edits an address that the parent owns: no field keeps a copy here, and each change goes out
 * through onChange as a whole new address. The location button takes the same way, but replaces
 * the address in one go. The return key leads from the postal code through the fields to the
 * country list. An address without a country gets homeCountry reported by the Picker, without a
 * press.
 */
import { closeModal, showModal, useTracked } from '@/db/core';
import { defaultLocale, locale } from '@/locales/common';
import type { Address } from '@/schema/device';
import { Dialog } from '../modal/dialog';
import { Icon } from '../icons/icon';
import { LocatingDialogs } from './locating-dialogs';
import { OutlineButton } from '../buttons/button';
import { Picker } from '../pickers/picker';
import { Text } from '../text';
import { TextField } from '../inputs/text-field';
import { View } from '../view';
import { countriesIn } from '@/models/country-codes';
import { getFullLocation } from '@/lib/geolocation';
import { hideKeyboard } from '@/platform/soft-keyboard';
import { locate } from '@/data/locating';
import { useFormHelper } from '../form-helper';
import { useMemo } from 'react';
import { useT } from '@/locales/core';

const accuracyModal = 'gps-accuracy-modal';

/** The country that an address is in unless people choose another. */
export const homeCountry = 'US';

interface AddressFormProps {
  readonly address: Address;
  readonly onChange: (address: Address) => void;
}

/** Fills in where the phone is. A phone can be a few houses off, so people are asked to look. */
function UseMyPlace({ onChange }: Pick<AddressFormProps, 'onChange'>) {
  const t = useT();
  const fill = async () => {
    hideKeyboard();
    // A place without an address is thrown inside the callback, so that locate gets it as a
    // failure and not as a result with nothing in it.
    const address = await locate(async () => {
      const found = await getFullLocation();
      if (found.address === undefined) throw new Error('There is no address at this place');
      return found.address;
    });
    // Without a result the form keeps what was typed, and the note about accuracy stays closed.
    if (address === undefined) return;
    // Takes the place of the whole address, including fields that were typed before. The note
    // opens after that, when there is something to look at.
    onChange(address);
    showModal(accuracyModal);
  };
  return (
    <>
      <OutlineButton
        logId="use-current-location"
        accessibilityLabel={t('address.use-current-location')}
        onPress={() => void fill()}
      >
        <View style={['row', 'center-center', { gap: 10 }]}>
          <Icon name="my-location" accessibilityLabel="" />
          <Text style={['fs-17', 'semibold', 'flex-shrink-1']}>{t('address.use-current-location')}</Text>
        </View>
      </OutlineButton>
      <LocatingDialogs />
      <Dialog
        id={accuracyModal}
        title={t('address.location')}
        buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
      >
        {t('address.gps-accuracy')}
      </Dialog>
    </>
  );
}

/** Where a garden is: typed in, or found by the phone. The one thing that the weather needs comes first. */
export function AddressForm({ address, onChange }: AddressFormProps) {
  const t = useT();
  const language = useTracked(locale) ?? defaultLocale;
  // The country list is built again only when the language changes, not with every letter typed
  // into the form.
  const countries = useMemo(() => countriesIn(language), [language]);
  // Holds the fields that another one can lead to. The postal code comes first and is never jumped
  // to, so it has no name here.
  const { register, focus } = useFormHelper<'street' | 'line-2' | 'city' | 'state' | 'country'>();
  // Props that the text fields share. They are spread first, so what a field sets after them wins:
  // the postal code asks for capitals throughout in place of capitalized words.
  const field = (name: keyof Address) => ({
    value: address[name],
    // An undefined text becomes an empty string. The other parts are copied from the current
    // address, so typing a city leaves the street as it was.
    onValueChange: (text = '') => onChange({ ...address, [name]: text }),
    keepsEmpty: true,
    maxLength: 100,
    autoCapitalize: 'words' as const,
  });
  // The state uses onSubmit where the fields before it use onNext: what follows is the Picker,
  // whose focus opens a list and takes no text.
  return (
    <View style={{ gap: 16 }}>
      <UseMyPlace onChange={onChange} />
      <TextField
        {...field('postal_code')}
        label={t('address.postal_code')}
        autoCapitalize="characters"
        autoComplete="postal-code"
        onNext={() => focus('street')}
      />
      <TextField
        {...field('street')}
        ref={register('street')}
        label={t('street')}
        autoComplete="address-line1"
        onNext={() => focus('line-2')}
      />
      <TextField
        {...field('line-2')}
        ref={register('line-2')}
        label={t('line-2')}
        placeholder={t('address.line-2-example')}
        autoComplete="address-line2"
        onNext={() => focus('city')}
      />
      <View style={['row', { gap: 12 }]}>
        <TextField
          {...field('city')}
          ref={register('city')}
          label={t('address.city')}
          containerStyle={{ flex: 3 }}
          onNext={() => focus('state')}
        />
        <TextField
          {...field('state')}
          ref={register('state')}
          label={t('address.state')}
          containerStyle={{ flex: 2 }}
          onSubmit={() => focus('country')}
        />
      </View>
      <Picker
        ref={register('country')}
        label={t('address.country')}
        logId="country"
        items={countries}
        value={address.country}
        defaultValue={homeCountry}
        onValueChange={country => onChange({ ...address, country })}
      />
    </View>
  );
}
