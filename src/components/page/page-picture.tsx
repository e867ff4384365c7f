import { Picture } from '../art/picture';
import type { PictureName } from '../art/pictures';
import { View } from '../view';
import { usePictureSize } from '../hooks/short-window';

interface PagePictureProps {
  readonly name: PictureName;
  /** How large the picture is where it has room. */
  readonly size?: number;
}

/** What a page is about. It gives way to what people read and press. */
export const PagePicture = ({ name, size = 180 }: PagePictureProps) => (
  <View style="align-center">
    <Picture name={name} size={usePictureSize(size)} />
  </View>
);
