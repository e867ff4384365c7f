import { SafeAreaView as PlatformSafeArea, type SafeAreaViewProps } from 'react-native-safe-area-context';
import type { Styled } from './styled';
import { useTheme } from '@/styles/core';

/** Keeps its children clear of the phone's rounded corners, camera and home bar. */
export const SafeAreaView = ({ style, logId, ...props }: Styled<SafeAreaViewProps>) => (
  <PlatformSafeArea {...props} testID={logId} style={useTheme().style(style)} />
);
