/*
 * Draws a rating as five stars and lets people change it by touch, keyboard or screen reader.
 * While a finger moves, the rating under it is kept in local state and drawn in place of the given
 * value. When the finger leaves, that state is cleared and the rating goes to onRated, so the new
 * stars stay only if the parent passes them back as value.
 */
import { type PanEvent, holdAside, usePan } from './touch/pan-responder';
import { Icon } from './icons/icon';
import { View } from './view';
import { adjustable } from './touch/adjustable';
import { clamp } from '@/util/math';
import { useState } from 'react';

interface StarRatingProps {
  readonly value?: number;
  readonly onRated: (value: number) => void;
  readonly accessibilityLabel: string;
}

/**
 * With 3.5, star 3 is full, star 4 is half and star 5 is empty.
 */
const starAt = (value: number, star: number) =>
  value >= star ? 'star-full' : value >= star - 0.5 ? 'star-half' : 'star-empty';

/** One to five stars, in halves, by a tap or a stroke. */
export function StarRating({ value = 0, onRated, accessibilityLabel }: StarRatingProps) {
  const [dragged, setDragged] = useState<number>();
  // Rounds up to the next half star: x 130 of width 200 gives ceil(6.5) / 2 = 3.5. The clamp holds
  // a finger that slid past an edge.
  const ratingAt = ({ x, width }: PanEvent) => clamp(Math.ceil((x / width) * 10) / 2, 0.5, 5);
  const pan = usePan({
    scrolls: true,
    onMove: event => setDragged(ratingAt(event)),
    onMoveEnd: (event, taken) => {
      setDragged(undefined);
      // A gesture that a list took over to scroll rates nothing.
      if (!taken) onRated(ratingAt(event));
    },
  });
  return (
    <View {...holdAside(pan)} style="align-self-center">
      <View
        {...pan}
        {...adjustable({ value, minimum: 0.5, maximum: 5, step: 0.5, onChange: onRated })}
        accessibilityLabel={accessibilityLabel}
        style={['row', 'left-to-right']}
      >
        {[1, 2, 3, 4, 5].map(star => (
          <View key={star} style={['target', 'align-center']}>
            <Icon
              name={starAt(dragged ?? value, star)}
              style={['icon-fs-30', 'color-gold']}
              accessibilityLabel=""
            />
          </View>
        ))}
      </View>
    </View>
  );
}
