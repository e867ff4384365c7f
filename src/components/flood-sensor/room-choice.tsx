/*
 * Offers the tracked room names as a radio list, with a last choice that opens a text field. The
 * caller holds the chosen room, while `typed` holds the raw text and tells whether the last choice
 * is active.
 */
import { RadioList } from '../rows/radio-list';
import { TextField } from '../inputs/text-field';
import { roomNames } from '@/data/onboarding/flood-sensors/place';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/**
 * Stands for the last choice in the list; `choose` catches it before it could be passed on as a
 * room.
 */
const elsewhere = 'elsewhere';

interface RoomChoiceProps {
  readonly value: string | undefined;
  /** Gets undefined as long as a room of another name has none. */
  readonly onValueChange: (room: string | undefined) => void;
}

/** The room that an alarm tells: one of the usual ones, one that has a sensor already, or any other. */
export function RoomChoice({ value, onValueChange }: RoomChoiceProps) {
  const t = useT();
  const rooms = useTracked(roomNames);
  // Undefined means that a listed room is chosen; an empty string means that the field is open but
  // still blank.
  const [typed, setTyped] = useState<string>();
  const isElsewhere = typed !== undefined;
  // The field keeps the spaces, the caller gets the text without them: " Attic " is passed on as
  // "Attic", and "  " as undefined.
  const type = (text = '') => {
    setTyped(text);
    onValueChange(text.trim() === '' ? undefined : text.trim());
  };
  const choose = (room: string) => {
    if (room === elsewhere) return type(typed);
    setTyped(undefined);
    onValueChange(room);
  };
  // A value that is not among the rooms gets its own entry, and the Set below drops it if it is
  // there already. While people type it is left out, or each keystroke would show up as a room.
  const known = isElsewhere || value === undefined || value === '' ? rooms : [...rooms, value];
  return (
    <RadioList
      accessibilityLabel={t('flood-sensor.settings.select-location')}
      logId="room"
      value={isElsewhere ? elsewhere : value}
      onValueChange={choose}
      choices={[
        ...[...new Set(known)].map(room => ({ value: room, title: room })),
        {
          value: elsewhere,
          title: t('flood-sensor.settings.custom-location'),
          details: (
            <TextField
              label={t('flood-sensor.settings.custom-location-name')}
              value={typed}
              onValueChange={type}
              autoCapitalize="sentences"
            />
          ),
        },
      ]}
    />
  );
}
