import { useWindowDimensions } from 'react-native';

/** The smallest phones have only room for what people need most. */
export const useIsShortWindow = (): boolean => useWindowDimensions().height < 640;
