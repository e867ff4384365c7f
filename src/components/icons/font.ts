import createIconSet from '@expo/vector-icons/createIconSet';
import font from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf';
import { iconCodes } from './codes';
import type { icons } from './icons';

const codes: Readonly<Record<(typeof icons)[keyof typeof icons], number>> = iconCodes;

export const IconFont = createIconSet(codes, 'material-community', font);

// The font loads with the app, so that the first screen has its icons.
void IconFont.loadFont();
