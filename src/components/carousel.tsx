import {
  Pressable as NativePressable,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView } from './scroll-view';
import type { ScrollViewInstance } from 'react-native';
import { View } from './view';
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
          // eslint-disable-next-line react/no-array-index-key -- a dot is its place
          key={index}
          accessibilityRole="tab"
          accessibilityLabel={t('page-of', index + 1, count)}
          accessibilityState={{ selected: index === current }}
          onPress={() => onPress(index)}
          style={{ width: 26, height: 44, alignItems: 'center', justifyContent: 'center' }}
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
  const [width, setWidth] = useState(0);
  const [heights, setHeights] = useState<Readonly<Record<string, number>>>({});
  const [scrolledTo, setScrolledTo] = useState(0);
  const pages = data.map((item, index) => ({
    key: keyExtractor(item, index),
    content: renderItem(item, index),
  }));
  const current = Math.min(scrolledTo, pages.length - 1);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / width);
    if (index === scrolledTo) return;
    setScrolledTo(index);
    onSnapToItem?.(index);
  };

  return (
    <View onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}>
      <ScrollView
        ref={scroller}
        focusable
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        style={{ height: Math.max(initialHeight, heights[pages[current]?.key ?? ''] ?? 0) }}
        contentContainerStyle="align-start"
      >
        {width > 0 &&
          pages.map(({ key, content }) => (
            <View
              key={key}
              onLayout={({ nativeEvent: { layout } }) =>
                setHeights(known => ({ ...known, [key]: layout.height }))
              }
              style={{ width, paddingHorizontal: inset }}
            >
              {content}
            </View>
          ))}
      </ScrollView>
      {pages.length > 1 && (
        <Dots
          count={pages.length}
          current={current}
          onPress={index => scroller.current?.scrollTo({ x: index * width, animated: true })}
        />
      )}
    </View>
  );
}
