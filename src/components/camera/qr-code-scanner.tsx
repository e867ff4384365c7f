import { View } from '../view';
import { Viewfinder } from './viewfinder';
import { useIsShown } from '../hooks/shown';

interface QrCodeScannerProps {
  /** Gets the text of the code in sight, again and again for as long as it is there. */
  readonly onRead: (text: string) => void;
}

/** Looks for a QR code with the camera, over all of its place, as long as people are on its screen. */
export const QrCodeScanner = ({ onRead }: QrCodeScannerProps) => (
  <View style={['flex-1', 'bg-black', 'overflow-hidden']}>
    {useIsShown() && <Viewfinder onCode={onRead} />}
  </View>
);
