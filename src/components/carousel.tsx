import {
  Dimensions,
  Pressable as NativePressable,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { Fragment, type ReactNode, useDeferredValue, useMemo, useRef, useState } from 'react';
import { Measured } from './measured';
import { ScrollView } from './scroll-view';
import type { ScrollViewInstance } from 'react-native';
import { View } from './view';
import { clamp } from '@/util/math';
import { isMirrored } from '@/platform/layout';
import { useT } from '@/locales/core';

interface CarouselProps<Item> {
  readonly data: readonly Item[];
  readonly keyExtractor: (item: Item, index: number) => string;
  readonly renderItem: (item: Item, index: number) => ReactNode;
  /** The space at both sides of a page. */
  readonly inset?: number;
  /** No page is lower; a higher one makes room for itself as it comes. */
  readonly initialHeight?: number;
  readonly onSnapToItem?: (index: number) => void;
}

interface DotsProps {
  readonly count: number;
  readonly current: number;
  readonly onPress: (index: number) => void;
}

/** One dot a page, which also leads there. */
function Dots({ count, current, onPress }: DotsProps) {
  const t = useT();
  return (
    <View accessibilityRole="tablist" style={['row', 'justify-center', 'wrap']}>
      {Array.from({ length: count }, (_, index) => (
        <NativePressable
          // Dots have nothing but their place to tell them apart.
          key={index}
          accessibilityRole="tab"
          accessibilityLabel={t('page-of', index + 1, count)}
          accessibilityState={{ selected: index === current }}
          onPress={() => onPress(index)}
          style={{ width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }}
        >
          <View
            style={[
              'pagination-dot',
              index === current && ['pagination-dot.active', { width: 14, height: 14, borderRadius: 7 }],
            ]}
          />
        </NativePressable>
      ))}
    </View>
  );
}

/** Pages side by side, one in sight, with a dot for each below. */
export function Carousel<Item>({
  data,
  keyExtractor,
  renderItem,
  inset = 15,
  initialHeight = 0,
  onSnapToItem,
}: CarouselProps<Item>) {
  const scroller = useRef<ScrollViewInstance>(null);
  // Mostly it is as wide as the window: then its pages are drawn only once.
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  const [heights, setHeights] = useState<Readonly<Record<number, number>>>({});
  const [scrolledTo, setScrolledTo] = useState(0);
  // Scrolling and measuring draw no page anew.
  const pages = useMemo(
    () =>
      data.map((item, index) => ({
        key: keyExtractor(item, index),
        content: renderItem(item, index),
      })),
    [data, keyExtractor, renderItem],
  );
  // The page in sight comes first, the others as soon as there is time.
  const drawsAll = useDeferredValue(true, false);
  const last = pages.length - 1;
  const current = Math.min(scrolledTo, last);
  const height = Math.max(initialHeight, heights[current] ?? 0);
  /** From the left: where people read from the right, that is where the first page lies. */
  const place = (index: number) => (isMirrored ? last - index : index);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A page that is pulled beyond the end of the row is still the last one.
    const index = place(clamp(Math.round(nativeEvent.contentOffset.x / width), 0, last));
    if (index === scrolledTo) return;
    setScrolledTo(index);
    onSnapToItem?.(index);
  };

  return (
    <Measured onSize={setWidth}>
      <ScrollView
        ref={scroller}
        focusable
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        // On phones nothing gets a height of its own within a box that has none.
        style={height > 0 && { height }}
        contentContainerStyle="align-start"
      >
        {pages.map(({ key, content }, index) => (
          <Measured
            // People stay on the page that they are on, also when what it shows has moved to another.
            key={index}
            onSize={(_width, height) =>
              setHeights(known => (known[index] === height ? known : { ...known, [index]: height }))
            }
            style={{ width, paddingHorizontal: inset }}
          >
            {(drawsAll || index === current) && <Fragment key={key}>{content}</Fragment>}
          </Measured>
        ))}
      </ScrollView>
      {pages.length > 1 && (
        <Dots
          count={pages.length}
          current={current}
          onPress={index => scroller.current?.scrollTo({ x: place(index) * width, animated: true })}
        />
      )}
    </Measured>
  );
}
