/*
 * Shows the kinds of dialog the app has: a question, a form, a busy note, a long text and a sheet.
 * The dialogs are part of the section all along, and a button brings one up by passing its id to
 * showModal, so the id in the button and the one on the Dialog must be the same string. What the
 * dialogs do ends up in local state, which the buttons and the line of text below them show.
 */
import { Dialog, OutlineButton, Picker, RadioList, Text, TextField } from '@/components/core';
import { closeModal, showModal } from '@/db/core';
import { Section } from './section';
import { useState } from 'react';

/**
 * Each name is its own value, so the chosen value can be shown as it is. RadioList takes this
 * shape directly, while Picker wants `label` and gets a mapped copy.
 */
const plants = [
  'Lawn',
  'Roses',
  'Hedge',
  'Herbs',
  'Vegetables',
  'Berries',
  'Fruit trees',
  'Ground cover',
].map(title => ({ value: title, title }));

/**
 * Returns the handler and doesn't show anything itself. Calling it while rendering is therefore
 * fine, and the dialog opens on the press.
 */
const open = (id: string) => () => showModal(id);

export function Dialogs() {
  // Shared by the picker in the name dialog and the list in the sheet, so a choice in one is also
  // the choice in the other and in the label of the button.
  const [plant, setPlant] = useState('Roses');
  const [deleted, setDeleted] = useState(0);
  // Follows each keystroke, so the field has nothing left to hand over when Save is pressed. It
  // may become undefined, which the type allows for.
  const [name, setName] = useState<string | undefined>('Roses');
  const [saved, setSaved] = useState(0);
  return (
    <Section title="Dialogs">
      <OutlineButton onPress={open('gallery.question')}>Delete program</OutlineButton>
      <OutlineButton onPress={open('gallery.name')}>Rename zone</OutlineButton>
      <OutlineButton onPress={open('gallery.busy')}>Save program</OutlineButton>
      <OutlineButton onPress={open('gallery.long')}>How smart watering works</OutlineButton>
      <OutlineButton onPress={open('gallery.sheet')}>{`Plants: ${plant}`}</OutlineButton>
      <Text>{`Deleted ${deleted} times, saved ${saved} times`}</Text>

      <Dialog
        id="gallery.question"
        title="Delete this program?"
        buttons={[
          { label: 'Cancel', onPress: closeModal },
          {
            label: 'Delete',
            look: 'red',
            // Goes on to a second dialog that reports the result, and the Done button there calls
            // closeModal.
            onPress: () => {
              setDeleted(times => times + 1);
              showModal('gallery.deleted');
            },
          },
        ]}
      >
        Program B waters 4 zones three times a week. They stay dry until another program takes them over.
      </Dialog>
      <Dialog id="gallery.deleted" buttons={[{ label: 'Done', look: 'main', onPress: closeModal }]}>
        Program B is gone.
      </Dialog>
      <Dialog
        id="gallery.name"
        title="Name of the zone"
        buttons={[
          { label: 'Cancel', onPress: closeModal },
          {
            label: 'Save',
            look: 'main',
            // The updater form counts from the latest value, not from the one this render saw.
            onPress: () => {
              setSaved(times => times + 1);
              closeModal();
            },
          },
        ]}
      >
        <TextField label="Name" value={name} onValueChange={setName} />
        <Picker
          label="What grows here"
          value={plant}
          onValueChange={setPlant}
          items={plants.map(({ value, title }) => ({ value, label: title }))}
        />
      </Dialog>
      <Dialog id="gallery.busy" activityIndicator>
        Saving to your timer…
      </Dialog>
      <Dialog
        id="gallery.long"
        title="How smart watering works"
        buttons={[
          { label: 'Set up smart watering', look: 'main', onPress: closeModal },
          { label: 'Not now', onPress: closeModal },
        ]}
      >
        {'Your timer looks at the soil, the plants and the weather of each zone. '.repeat(16)}
      </Dialog>
      <Dialog id="gallery.sheet" title="Plants" sheet>
        <RadioList
          accessibilityLabel="Plants"
          choices={plants}
          value={plant}
          onValueChange={chosen => {
            // Choosing is also confirming, since the sheet has no buttons: the value is kept
            // first, then the sheet is closed by its own id.
            setPlant(chosen);
            closeModal('gallery.sheet');
          }}
        />
      </Dialog>
    </Section>
  );
}
