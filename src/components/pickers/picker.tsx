import { Field, type FieldFrame } from '../inputs/field';
import { closeModal, showModal } from '@/db/core';
import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { Dialog } from '../modal/dialog';
import { Icon } from '../icon';
import { Pressable } from '../pressable';
import { RadioSelection } from '../rows/radio-list';
import type { ScrollViewInstance } from 'react-native';
import { ScrollView } from '../scroll-view';
import { Text } from '../text';

interface PickerItem<Value extends string | number> {
  readonly value: Value;
  readonly label: string;
}

interface PickerProps<Value extends string | number> extends FieldFrame {
  readonly label: string;
  readonly items: readonly PickerItem<Value>[];
  readonly value: Value | undefined;
  readonly onValueChange: (value: Value) => void;
  /** Chosen by itself when there is no value yet. */
  readonly defaultValue?: Value;
  readonly placeholder?: string;
  readonly logId?: string;
}

type ListProps<Value extends string | number> = Pick<PickerProps<Value>, 'items' | 'value' | 'onValueChange'>;

function ItemList<Value extends string | number>({ items, value: chosen, onValueChange }: ListProps<Value>) {
  const list = useRef<ScrollViewInstance>(null);
  return (
    <ScrollView ref={list} accessibilityRole="radiogroup">
      {items.map(({ value, label }) => (
        <Pressable
          key={value}
          logId="picker-item"
          accessibilityRole="radio"
          accessibilityState={{ checked: value === chosen }}
          onPress={() => onValueChange(value)}
          onLayout={({ nativeEvent: { layout } }) => {
            if (value === chosen) list.current?.scrollTo({ y: layout.y - layout.height, animated: false });
          }}
          style={[
            'row',
            'justify-between',
            'ph-20',
            'pv-10',
            { gap: 12, minHeight: 52 },
            value === chosen && 'bg-selected',
          ]}
        >
          <Text style="base-text">{label}</Text>
          <RadioSelection selected={value === chosen} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/** One choice out of many: a field that opens their list. A value that is none of them shows as it is. */
export function Picker<Value extends string | number>({
  items,
  value,
  onValueChange,
  defaultValue,
  placeholder,
  logId = 'picker',
  ...frame
}: PickerProps<Value>) {
  const id = useId();
  const chosen = value ?? defaultValue;
  const shown = items.find(item => item.value === chosen)?.label ?? chosen;

  const takeDefault = useEffectEvent(() => {
    if (value === undefined && defaultValue !== undefined) onValueChange(defaultValue);
  });
  useEffect(() => takeDefault(), [value]);

  return (
    <>
      <Field {...frame}>
        <Pressable
          logId={logId}
          accessibilityLabel={`${frame.label}: ${shown ?? ''}`}
          accessibilityHint={frame.error}
          pressedColor="transparent"
          onPress={() => showModal(id, { clearStack: false })}
          style={['row', 'flex-1', 'justify-between', 'ph-7', 'pv-10']}
        >
          <Text style={['base-text', shown === undefined && 'text-muted']}>{shown ?? placeholder}</Text>
          <Icon name="menu-down" style="color-muted" accessibilityLabel="" />
        </Pressable>
      </Field>
      <Dialog
        id={id}
        title={frame.label}
        sheet
        scrolls={false}
        // A dialog that the field stands in stays open, with what was entered there.
        onRequestClose={() => closeModal(id)}
        contentStyle={['ph-0', 'pt-0', 'pb-0']}
      >
        <ItemList
          items={items}
          value={chosen}
          onValueChange={next => {
            closeModal(id);
            onValueChange(next);
          }}
        />
      </Dialog>
    </>
  );
}
