import { Field, type FieldFrame } from '../inputs/field';
import { type Ref, useEffect, useEffectEvent, useId, useImperativeHandle } from 'react';
import { closeModal, showModal, useRead } from '@/db/core';
import { Dialog } from '../modal/dialog';
import { FlatList } from '../lists/flat-list';
import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import { RadioSelection } from '../rows/radio-list';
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
  /** `focus` opens the list, as when the return key leads here from the field before. */
  readonly ref?: Ref<{ readonly focus: () => void }>;
}

type ListProps<Value extends string | number> = Pick<PickerProps<Value>, 'items' | 'value' | 'onValueChange'>;

/** Every row has room for two lines, so that the list knows where each lies without drawing it. */
const rowHeight = (fontScale: number) => Math.ceil(16 + 2 * 21 * fontScale);

function ItemList<Value extends string | number>({ items, value: chosen, onValueChange }: ListProps<Value>) {
  const height = rowHeight(useRead('system.dimensions.fontScale') ?? 1);
  const position = items.findIndex(({ value }) => value === chosen);
  return (
    <FlatList
      accessibilityRole="radiogroup"
      style="flex-grow-0"
      data={items}
      keyExtractor={({ value }) => String(value)}
      getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
      initialScrollIndex={Math.max(0, position - 1)}
      renderItem={({ item: { value, label } }) => (
        <Pressable
          logId="picker-item"
          accessibilityRole="radio"
          accessibilityState={{ checked: value === chosen }}
          onPress={() => onValueChange(value)}
          style={['row', 'justify-between', 'ph-20', { gap: 12, height }, value === chosen && 'bg-selected']}
        >
          <Text numberOfLines={2} style={['base-text', 'flex-shrink-1']}>
            {label}
          </Text>
          <RadioSelection selected={value === chosen} />
        </Pressable>
      )}
    />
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
  ref,
  ...frame
}: PickerProps<Value>) {
  const id = useId();
  const open = () => showModal(id, { clearStack: false });
  useImperativeHandle(ref, () => ({ focus: open }));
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
          onPress={open}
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
