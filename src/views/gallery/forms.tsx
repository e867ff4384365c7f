/*
 * Shows the form fields, number fields and pickers at work. Each value lives in useState and goes
 * back in through the field's callback, with undefined standing for a field not filled in. The
 * dialogs for run time, time and date are opened by id through showModal, as in the other dialogs
 * of the gallery.
 */
import {
  Button,
  DatePicker,
  EmailField,
  NumberCodeField,
  NumberField,
  OutlineButton,
  PasswordField,
  Picker,
  RunTimeDialog,
  StepperButtons,
  SwitchField,
  Text,
  TextField,
  TimePicker,
  View,
  WifiSecTypePicker,
  useFormHelper,
} from '@/components/core';
import { closeModal, showModal } from '@/db/core';
import type { DateTime } from 'luxon';
import { Section } from './section';
import type { WifiSecurityType } from '@/models/wifi-security';
import { humanizeDuration } from '@/util/time';
import { useState } from 'react';

/**
 * Undefined passes, so an untouched field shows no error. Otherwise there must be text without
 * spaces on both sides of an @ and a dot with something around it after that. The start value of
 * the form, `kim@garden`, has no such dot, so the error can be seen from the beginning.
 */
const isEmail = (text: string | undefined) => text === undefined || /^\S+@\S+\.\S+$/.test(text);

export function Forms() {
  // `register` ties a field to a name and `focus` moves to the field of that name, which leads
  // from the zone name to email and on to the password. The type argument holds both to these two
  // names, so a further stop has to be added there too.
  const { register, focus } = useFormHelper<'email' | 'password'>();
  const [name, setName] = useState<string>();
  const [email, setEmail] = useState<string | undefined>('kim@garden');
  const [password, setPassword] = useState<string>();
  const [code, setCode] = useState<string>();
  const [note, setNote] = useState<string | undefined>('Watch out for the hose behind the shed.');
  const [sharing, setSharing] = useState(true);
  return (
    <Section title="Forms">
      <TextField
        label="Name of the zone"
        placeholder="Roses"
        value={name}
        onValueChange={setName}
        onNext={() => focus('email')}
      />
      <EmailField
        ref={register('email')}
        value={email}
        onValueChange={setEmail}
        error={isEmail(email) ? undefined : 'This address is not complete.'}
        onNext={() => focus('password')}
      />
      <PasswordField ref={register('password')} value={password} onValueChange={setPassword} />
      <NumberCodeField value={code} onValueChange={setCode} />
      <TextField
        label="Note"
        value={note}
        onValueChange={setNote}
        multiline
        maxLength={500}
        autoCapitalize="sentences"
      />
      <SwitchField label="Share with neighbours" value={sharing} onValueChange={setSharing} />
    </Section>
  );
}

export function Numbers() {
  // Kept in Fahrenheit whatever the field displays; 37.4 is exactly 3 °C, so it comes out even in
  // both units.
  const [freeze, setFreeze] = useState<number | undefined>(37.4);
  // Starts undefined to show a number field that is still empty.
  const [width, setWidth] = useState<number>();
  const [minutes, setMinutes] = useState(90);
  // Makes a handler for a change up or down. The updater works on the latest value, so quick
  // presses all count. The result stays at 1 or more: from 90 a press leads to 91 or 89, but from
  // 1 down gives max(1, 0), which is 1 again. There is no upper limit here.
  const step = (change: number) => () => setMinutes(now => Math.max(1, now + change));
  return (
    <Section title="Numbers">
      <NumberField
        label="No watering below"
        value={freeze}
        onValueChange={setFreeze}
        unit="units/f:c"
        precision={1}
      />
      <NumberField label="Width of the bed" value={width} onValueChange={setWidth} unit="units/ft:m" />
      <View style={['row', 'align-center', 'justify-between']}>
        <Text style={['h2', 'tabular']}>{humanizeDuration({ minutes })}</Text>
        <StepperButtons onIncrease={step(1)} onDecrease={step(-1)} />
      </View>
      <OutlineButton onPress={() => showModal('gallery-run-time')}>Set the run time</OutlineButton>
      <RunTimeDialog
        id="gallery-run-time"
        runtime={minutes}
        onCancel={closeModal}
        onSetRuntime={runtime => {
          // Writes to the same minutes as the stepper, so the text above shows either change and
          // the dialog opens with the current value.
          setMinutes(runtime);
          closeModal();
        }}
      />
    </Section>
  );
}

const rooms = [
  'Kitchen',
  'Bathroom',
  'Laundry',
  'Basement',
  'Garage',
  'Attic',
  'Guest bathroom',
  'Boiler room',
];

export function Pickers() {
  // Has to equal one of the item values to be found in the list. This one is the last of eight.
  const [room, setRoom] = useState<string | undefined>('Boiler room');
  const [security, setSecurity] = useState<WifiSecurityType>();
  // A local date and time as text, without a zone. Both pickers get the whole of it, though each
  // is there for one half.
  const [start, setStart] = useState('2024-05-01T07:30');
  // The quotes make the T a plain letter, since Luxon would otherwise read it as a format token.
  // The text has to keep this shape, because the sentence below swaps the T for ' at '. Seconds
  // and zone are dropped.
  const begin = (time: DateTime) => setStart(time.toFormat("yyyy-MM-dd'T'HH:mm"));
  return (
    <Section title="Pickers">
      <Picker
        label="Where the sensor lies"
        value={room}
        onValueChange={setRoom}
        items={rooms.map(value => ({ value, label: value }))}
      />
      <WifiSecTypePicker device={undefined} value={security} onValueChange={setSecurity} />
      <Text>{`Starts ${start.replace('T', ' at ')}`}</Text>
      <View style={['row', { gap: 10 }]}>
        <Button containerStyle="flex-1" onPress={() => showModal('gallery-time')}>
          Pick a time
        </Button>
        <OutlineButton containerStyle="flex-1" onPress={() => showModal('gallery-date')}>
          Pick a date
        </OutlineButton>
      </View>
      <TimePicker id="gallery-time" value={start} onValueChange={begin} />
      <DatePicker id="gallery-date" value={start} onValueChange={begin} />
    </Section>
  );
}
