/*
 * Shows a few options as round pictures with names in a centred, wrapping row, either to pick one
 * or to tick several. Both exported components leave the drawing of an option to One; they differ
 * in its role, in the test for what is chosen and in the callback that gets the value. Neither
 * keeps the choice itself: a press only reports a value, and the mark moves once the caller passes
 * in the new choice.
 */
import { Pressable, Text, View } from '@/components/core';
import { type ShareOfRow, useShareOfRow } from '@/components/share-of-row';
import { Circle } from '@/components/svg';
import { Picture } from '@/components/art/picture';
import type { PictureName } from '@/components/art/pictures';

/**
 * The value doubles as the React key, so it must be unique within one list of choices.
 */
interface Choice<Value extends string> {
  readonly value: Value;
  readonly name: string;
  readonly picture: PictureName;
  /** How to recognise it, below the name. */
  readonly hint?: string;
}

interface PicturesProps<Value extends string> {
  readonly accessibilityLabel: string;
  readonly choices: readonly Choice<Value>[];
}

interface PictureChoiceProps<Value extends string> extends PicturesProps<Value> {
  readonly value: Value | undefined;
  readonly onValueChange: (value: Value) => void;
}

/**
 * The callback gets the pressed value whether or not it is already in `selected`, so the caller
 * decides between adding and removing it.
 */
interface PictureSelectionProps<Value extends string> extends PicturesProps<Value> {
  readonly selected: readonly Value[];
  readonly onToggle: (value: Value) => void;
}

interface OneProps extends Omit<Choice<string>, 'value'> {
  readonly role: 'radio' | 'checkbox';
  readonly share: ShareOfRow;
  readonly isChosen: boolean;
  readonly onPress: () => void;
}

/**
 * An option that is not chosen keeps a transparent border of the same width, so the picture does
 * not change size when it is pressed. Screen readers get the choice through `checked`, and name
 * and hint as one label: "Clay" with the hint "Sticky" reads "Clay. Sticky".
 */
const One = ({ role, share, name, picture, hint, isChosen, onPress }: OneProps) => (
  <Pressable
    fades
    logId={picture}
    accessibilityRole={role}
    accessibilityLabel={hint === undefined ? name : `${name}. ${hint}`}
    accessibilityState={{ checked: isChosen }}
    onPress={onPress}
    style={['align-center', 'justify-start', { gap: 6, width: share, paddingHorizontal: 4 }]}
  >
    <View style={['w-100%', { maxWidth: 98 }]}>
      {/* On phones what limits the width of a square leaves its height. */}
      <View style="ar-1">
        <Picture
          name={picture}
          crop
          style={['absolute-fill', 'r-50', 'border-3', isChosen ? 'border-leaf-fill' : 'border-transparent']}
        />
        {isChosen && (
          <Circle
            size={26}
            icon="check"
            style={['absolute', 'bg-leaf-fill', 'text-white', { right: 0, bottom: 0, fontSize: 18 }]}
          />
        )}
      </View>
    </View>
    <View style={{ gap: 2 }}>
      <Text style={['text-center', isChosen && 'bold']}>{name}</Text>
      {hint !== undefined && <Text style={['fs-13', 'text-muted', 'text-center']}>{hint}</Text>}
    </View>
  </Pressable>
);

/**
 * There is no gap between columns here because each option pads itself by 4 on both sides, which
 * leaves 8 between neighbours. A column gap would come on top of the widths given as shares and
 * could push an option onto the next row.
 */
const inRows = ['row', 'wrap', 'justify-center', { rowGap: 12 }] as const;

/** One of a few things that people tell apart by what they look like. */
export const PictureChoice = <Value extends string>({
  accessibilityLabel,
  choices,
  value: chosen,
  onValueChange,
}: PictureChoiceProps<Value>) => {
  // One share is worked out from all the names together, so the options are equally wide. Hints do
  // not count towards it.
  const share = useShareOfRow(choices.map(({ name }) => name));
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={accessibilityLabel} style={inRows}>
      {choices.map(({ value, ...choice }) => (
        <One
          key={value}
          {...choice}
          share={share}
          role="radio"
          isChosen={value === chosen}
          onPress={() => onValueChange(value)}
        />
      ))}
    </View>
  );
};

/** Several things out of a few that people tell apart by what they look like. */
export const PictureSelection = <Value extends string>({
  accessibilityLabel,
  choices,
  selected,
  onToggle,
}: PictureSelectionProps<Value>) => {
  const share = useShareOfRow(choices.map(({ name }) => name));
  return (
    <View accessibilityLabel={accessibilityLabel} style={inRows}>
      {choices.map(({ value, ...choice }) => (
        <One
          key={value}
          {...choice}
          share={share}
          role="checkbox"
          isChosen={selected.includes(value)}
          onPress={() => onToggle(value)}
        />
      ))}
    </View>
  );
};
