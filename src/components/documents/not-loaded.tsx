import { Text } from '../text';
import { View } from '../view';
import { useT } from '@/locales/core';

/** Stands in the place of a page or document that could not be loaded. */
export const NotLoaded = () => (
  <View accessibilityRole="alert" style={['absolute-fill', 'center-center', 'bg-app', 'p-20']}>
    <Text style={['base-text', 'text-center']}>{useT()('page-not-loaded')}</Text>
  </View>
);
