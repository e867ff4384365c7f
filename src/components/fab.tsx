/*
 * Puts round buttons over the lower corner of a list. Fab opens and closes a menu of actions and
 * reports the name of the chosen one; AddFab has a single action and no state. Both lie in
 * InCorner, whose views let touches beside the buttons through to the list. While the menu is open
 * an overlay takes those touches instead and closes it.
 */
import { Icon, type IconName } from './icons/icon';
import { type ReactNode, useEffect, useState } from 'react';
import { CircleButton } from './circles/circle-button';
import { Pressable } from './pressable';
import { Text } from './text';
import { View } from './view';
import { columnStyle } from './page/column';
import { onBackPress } from '@/platform/back-button';

interface FabAction<Name extends string> {
  /**
   * Also the key of the row and its log id, so no two actions of one button may share it.
   */
  readonly name: Name;
  readonly text: string;
  readonly icon: IconName;
}

interface FabProps<Name extends string> {
  readonly actions: readonly FabAction<Name>[];
  /**
   * Gets only names that occur in the actions, as both have the same type parameter.
   */
  readonly onPressItem: (name: Name) => void;
  readonly accessibilityLabel: string;
}

/**
 * Shared by the main button and the icons of the actions. Each adds its own width and height, 56
 * and 44.
 */
const round = ['r-50', 'center-center', 'shadow', 'bg-sun'] as const;

/** The corner of the column that the list lies in. */
const InCorner = ({ children }: { readonly children: ReactNode }) => (
  <View pointerEvents="box-none" style={['absolute-fill', 'justify-end']}>
    <View pointerEvents="box-none" style={[columnStyle, 'align-end', { gap: 12, padding: 25 }]}>
      {children}
    </View>
  </View>
);

/** A round button over a list that opens a few things to do. */
export function Fab<Name extends string>({ actions, onPressItem, accessibilityLabel }: FabProps<Name>) {
  const [open, setOpen] = useState(false);
  // The back button is listened to only while the menu is open. What onBackPress returns serves as
  // the cleanup, so the listener goes when the menu closes or the button leaves the screen.
  useEffect(() => {
    if (!open) return undefined;
    return onBackPress(() => {
      setOpen(false);
      // By React Native's convention this marks the press as dealt with, so that it closes the
      // menu and doesn't also leave the page.
      return true;
    });
  }, [open]);
  return (
    <View pointerEvents="box-none" style="absolute-fill">
      {open && (
        <Pressable
          accessible={false}
          pressedColor="transparent"
          style={['absolute-fill', 'bg-overlay']}
          onPress={() => setOpen(false)}
        />
      )}
      <InCorner>
        {open &&
          actions.map(({ name, text, icon }) => (
            <Pressable
              key={name}
              logId={name}
              fades
              style={['row', 'align-center', { gap: 10, marginEnd: 6 }]}
              onPress={() => {
                // Without this the menu and its overlay would still cover the list after a choice.
                setOpen(false);
                onPressItem(name);
              }}
            >
              <Text style={['h2', 'bg-card', 'r-10', 'ph-10', 'pv-7', 'overflow-hidden']}>{text}</Text>
              <View style={[round, { width: 44, height: 44 }]}>
                <Icon name={icon} style="color-ink" accessibilityLabel="" />
              </View>
            </Pressable>
          ))}
        <Pressable
          logId="fab"
          accessibilityLabel={accessibilityLabel}
          accessibilityState={{ expanded: open }}
          pressedColor="sun-pressed"
          style={[round, { width: 56, height: 56 }]}
          onPress={() => setOpen(!open)}
        >
          <Icon name={open ? 'close' : 'plus'} style={['icon-fs-30', 'color-ink']} accessibilityLabel="" />
        </Pressable>
      </InCorner>
    </View>
  );
}

/**
 * Both are passed on to the CircleButton as they are. Its log id, size and icon are written after
 * them and can't be replaced from outside.
 */
interface AddFabProps {
  readonly accessibilityLabel: string;
  readonly onPress: () => void;
}

/** Floats over the corner of a list and adds to it. */
export const AddFab = (props: AddFabProps) => (
  <InCorner>
    <View style={['r-50', 'shadow']}>
      <CircleButton {...props} logId="add" size={56} icon="plus" />
    </View>
  </InCorner>
);
