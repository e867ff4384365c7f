/*
 * Shows a drawer, a dialog whose content throws, a header, a map and a floating button with fixed
 * sample data. Drawers holds the drawer's open state itself, while the dialog is opened by its id
 * through showModal, so the id on the button and the one on the Dialog must stay the same. Frames
 * keeps no state, and its handlers do nothing.
 */
import {
  Dialog,
  Drawer,
  Fab,
  Header,
  HeaderBackButton,
  Icon,
  MapView,
  NavRightButton,
  OutlineButton,
  Pressable,
  Text,
  View,
} from '@/components/core';
import { Section } from './section';
import { showModal } from '@/db/core';
import { useState } from 'react';

const nothing = () => {};

/**
 * Taken as full spans around the centre, the deltas cover latitudes 45.01 to 45.09 and longitudes
 * 7.64 to 7.72, so both markers below fall inside the map.
 */
const region = { latitude: 45.05, longitude: 7.68, latitudeDelta: 0.08, longitudeDelta: 0.08 };
const markers = [
  { id: 'front', title: 'Front garden', coordinate: { latitude: 45.06, longitude: 7.66 } },
  {
    id: 'back',
    title: 'Back garden',
    coordinate: { latitude: 45.04, longitude: 7.7 },
    picture: 'active-device',
  },
] as const;

/**
 * Throws as soon as React renders it, and the return type never still lets it be used as a
 * component.
 */
function Broken(): never {
  throw new Error('This card has a fault.');
}

/**
 * Writing Broken inside the Dialog only makes an element; the error comes when that element is
 * rendered, not when Drawers builds it.
 */
export function Drawers() {
  const [open, setOpen] = useState(false);
  return (
    <Section title="Drawers, and what can't be drawn">
      <View style={['r-16', 'overflow-hidden', { height: 160 }]}>
        <Drawer
          open={open}
          onRequestClose={() => setOpen(false)}
          content={() => (
            <View style={['flex-1', 'center-center', 'bg-selected']}>
              <OutlineButton onPress={() => setOpen(false)}>Close the drawer</OutlineButton>
            </View>
          )}
        >
          <View style={['flex-1', 'center-center', 'bg-track']}>
            <OutlineButton onPress={() => setOpen(true)}>Open the drawer</OutlineButton>
          </View>
        </Drawer>
      </View>
      <OutlineButton onPress={() => showModal('gallery.broken')}>Open a broken dialog</OutlineButton>
      <Dialog id="gallery.broken" title="A fault">
        <Broken />
      </Dialog>
    </Section>
  );
}

export const Frames = () => (
  <Section title="Bars, maps and what floats over them">
    <Header
      title="Vegetable beds on the south side"
      left={<HeaderBackButton onPress={nothing} />}
      right={<NavRightButton onPress={nothing}>Save</NavRightButton>}
    />
    <View style={['r-16', 'overflow-hidden', { height: 300 }]}>
      <MapView region={region} markers={markers} />
      <Fab
        accessibilityLabel="Add"
        actions={[
          { name: 'connect-device', text: 'Connect a device', icon: 'plus' },
          { name: 'get-access', text: 'Ask for access', icon: 'account' },
        ]}
        onPressItem={nothing}
      />
    </View>
    <Pressable style={['row', 'align-center', { gap: 10 }]} onPress={nothing}>
      <Icon name="alert" style="color-warning" accessibilityLabel="" />
      <Text style="base-text">Zone 5 has a wiring fault</Text>
    </Pressable>
  </Section>
);
