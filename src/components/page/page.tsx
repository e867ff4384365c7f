import { Column, columnStyle } from './column';
import { KeyboardAwareScrollView, type ScrollViewProps } from '../scroll-view';
import { AboveLowerEdge } from './lower-edge';
import type { ReactNode } from 'react';
import { Screen } from '../screen/screen';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Holds what can be done on a page, always in sight at the phone's lower edge. */
export function Footer({ children }: { readonly children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[columnStyle, 'ph-16', 'pt-10', { gap: 10, paddingBottom: 16 + bottom }]}>{children}</View>
  );
}

interface PageProps extends Omit<ScrollViewProps, 'contentContainerStyle'> {
  /** The thing to do, which stays in sight while the rest scrolls. */
  readonly footer?: ReactNode;
  /** The style of what lies on the page. */
  readonly contentStyle?: StyleRef;
  readonly children: ReactNode;
}

/** The content of most screens: cards one below the other that scroll, and the thing to do below them. */
export function Page({ footer, contentStyle, children, ...props }: PageProps) {
  return (
    <>
      <AboveLowerEdge applies={footer !== undefined}>
        <KeyboardAwareScrollView {...props}>
          <Column style={['flex-grow-1', contentStyle]}>{children}</Column>
        </KeyboardAwareScrollView>
      </AboveLowerEdge>
      {footer !== undefined && <Footer>{footer}</Footer>}
    </>
  );
}

interface FormScreenProps {
  readonly blur?: () => void;
  readonly children: ReactNode;
}

/** A screen with a few fields and one thing to do. */
export const FormScreen = ({ blur, children }: FormScreenProps) => (
  <Screen blur={blur}>
    <Page contentStyle={{ gap: 16 }}>{children}</Page>
  </Screen>
);
