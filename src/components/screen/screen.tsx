import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { RouteParams } from '@/schema/routes';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { Visit } from './visit';
import { isEqual } from '@/util/equal';

/** The screen is about to be closed. It may hold that back and `dispatch` the action later. */
export interface RemovalEvent {
  readonly preventDefault: () => void;
  readonly defaultPrevented: boolean;
  readonly data: { readonly action: { readonly type: string } };
}

interface ScreenProps {
  /**
   * Runs each time people come to the screen, and when it gets other parameters while they are on it. What it
   * starts ends with the signal, which tells that they have left.
   */
  readonly focus?: (signal: AbortSignal) => void;
  /** Runs each time they leave it, also for a screen above it. */
  readonly blur?: () => void;
  readonly beforeRemove?: (event: RemovalEvent) => void;
  /** True when the press is dealt with; else the phone does what it always does. */
  readonly onHardwareBackPress?: () => boolean;
  readonly style?: StyleRef;
  readonly children?: ReactNode;
}

const noParams: RouteParams = {};

/** The frame of every screen: it tells the app where people are, and the screen when they come and go. */
export function Screen({ focus, blur, beforeRemove, onHardwareBackPress, style, children }: ScreenProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const params = (useRoute().params ?? noParams) as RouteParams;
  const [visit, setVisit] = useState({ params, number: 1 });
  if (!isEqual(visit.params, params)) setVisit({ params, number: visit.number + 1 });

  const leave = useEffectEvent((event: RemovalEvent) => beforeRemove?.(event));
  useEffect(() => navigation.addListener('beforeRemove', event => leave(event)), [navigation]);

  return (
    <View role="main" style={['app-background', style]}>
      <Visit
        key={visit.number}
        params={visit.params}
        focus={focus}
        blur={blur}
        onHardwareBackPress={onHardwareBackPress}
      />
      {children}
    </View>
  );
}
