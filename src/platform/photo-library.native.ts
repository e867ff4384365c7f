import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { File } from 'expo-file-system';
import { launchImageLibraryAsync } from 'expo-image-picker';

const most = { maxWidth: 1_200, maxHeight: 800 };

/** Both libraries leave their files behind, and photos are nobody else's business. */
function removeFile(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // The phone empties that folder by itself, in time.
  }
}

export async function toPhoto(uri: string): Promise<string> {
  const context = ImageManipulator.manipulate(uri, most);
  try {
    const image = await context.renderAsync();
    const saved = await image.saveAsync({ base64: true, compress: 0.7, format: SaveFormat.JPEG });
    image.release();
    removeFile(saved.uri);
    if (saved.base64 === undefined) throw new Error('The picture could not be read');
    return saved.base64;
  } finally {
    context.release();
    removeFile(uri);
  }
}

/** The phone's own chooser hands over the one picture: the app never sees the others, and needs no leave. */
export async function choosePhoto(): Promise<string | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
  const [chosen] = assets ?? [];
  return chosen && toPhoto(chosen.uri);
}
