/*
 * Draws a round button with a zone's number and a camera sign over the zone's photo. A photo
 * handed in as `imageData` goes before the one from `useZonePhoto`; with neither, the coloured
 * ground shows. The overlay comes only with a photo and lies between it and the number.
 */
import { photoUri, useZonePhoto } from '../zone-image';
import { Image } from '../image';
import { Picture } from '../art/picture';
import { Pressable } from '../pressable';
import { Text } from '../text';
import { View } from '../view';

interface ZoneImageCircleButtonProps {
  readonly deviceId: string;
  readonly station: number;
  /** A photo that is not saved yet, as base64. */
  readonly imageData?: string;
  readonly radius: number;
  readonly accessibilityLabel: string;
  readonly onPress: () => void;
}

/** The zone's number on its photo, to take another one. */
export function ZoneImageCircleButton({
  deviceId,
  station,
  imageData,
  radius,
  accessibilityLabel,
  onPress,
}: ZoneImageCircleButtonProps) {
  // Called even when `imageData` replaces its result, since hooks must run in the same order on
  // every render.
  const kept = useZonePhoto(deviceId, station);
  const photo = imageData === undefined ? kept : photoUri(imageData);
  // The contents scale with it: a radius of 50 gives a circle 100 wide, a number of font size 42
  // and a sign of size 28.
  const size = 2 * radius;
  return (
    <Pressable
      fades
      logId="zone-photo"
      accessibilityLabel={accessibilityLabel}
      style={['center-center', 'align-self-center']}
      onPress={onPress}
    >
      <View
        style={['r-50', 'overflow-hidden', 'center-center', 'bg-program-a', { width: size, height: size }]}
      >
        {photo !== undefined && (
          <>
            <Image source={{ uri: photo }} style={['absolute-fill', 'resize-cover']} />
            <View style={['absolute-fill', 'bg-overlay']} />
          </>
        )}
        <Text allowFontScaling={false} style={['text-white', 'bold', { fontSize: 0.42 * size }]}>
          {station}
        </Text>
        <Picture name="camera-plus-white" size={0.28 * size} />
      </View>
    </Pressable>
  );
}
