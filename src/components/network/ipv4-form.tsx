/*
 * Draws one text field per entry of `ipv4Fields` and keeps no address itself: each edit hands the
 * parent a copy of the form with that one key replaced. Focus is the only state here, and it holds
 * back the error of the field that is being typed in.
 */
import { type Ipv4Name, ipv4Fields, isWrong } from '@/data/networking/ipv4';
import type { Ipv4Config } from '@/schema/network';
import { TextField } from '../inputs/text-field';
import { useFormHelper } from '../form-helper';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface Ipv4FormProps<Form extends Ipv4Config> {
  readonly value: Form;
  readonly onValueChange: (form: Form) => void;
}

/** A fixed address for a device. What is no address is told once people leave its field. */
export function Ipv4Form<Form extends Ipv4Config>({ value: form, onValueChange }: Ipv4FormProps<Form>) {
  const t = useT();
  const { register, focus } = useFormHelper<Ipv4Name>();
  const [edited, setEdited] = useState<Ipv4Name>();
  return ipv4Fields.map(([name, label], index) => {
    // The name of the field below, or undefined at the last one, which then gets no `onNext` since
    // there is nowhere left to go.
    const next = ipv4Fields[index + 1]?.[0];
    return (
      <TextField
        key={name}
        ref={register(name)}
        label={t(label)}
        logId={name}
        // The digits alone have no dot on some phones.
        inputMode="decimal"
        value={form[name]}
        onValueChange={text => onValueChange({ ...form, [name]: text })}
        onNext={next === undefined ? undefined : () => focus(next)}
        onFocus={() => setEdited(name)}
        onBlur={() => setEdited(undefined)}
        error={name !== edited && isWrong(form[name]) ? t('onboarding.ap.connect.not-an-address') : undefined}
      />
    );
  });
}
