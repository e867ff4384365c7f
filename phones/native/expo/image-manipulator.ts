/*
 * Imitates the editing of pictures without reading any: `manipulate` gives a context, rendering
 * that gives a picture of fixed size, and saving it lays a file in the cache. A released context
 * or picture throws.
 */
import { SharedObject, SharedRef, expoModule } from './modules-core';
import { layInCache } from './file-system';

/* expo-image-manipulator 58.0, ImageManipulatorModule.kt and .swift. */

interface Saving {
  readonly base64?: boolean;
}

class Picture extends SharedRef {
  readonly width = 1_200;
  readonly height = 800;

  async saveAsync({ base64 = false }: Saving = {}) {
    if (this.isReleased) throw new Error('The picture was let go of');
    // Each saving replaces the file of the one before.
    const uri = layInCache('JPEG', 'ImageManipulator/1.jpg');
    return { uri, width: this.width, height: this.height, ...(base64 && { base64: btoa('JPEG') }) };
  }
}

class Context extends SharedObject {
  async renderAsync(): Promise<Picture> {
    if (this.isReleased) throw new Error('The picture was let go of');
    return new Picture();
  }
}

export const imageManipulator = expoModule('ExpoImageManipulator', {
  Context,
  Image: Picture,
  manipulate: (uri: string) => {
    // Only the form of the address is checked, not whether the file exists.
    if (!uri.startsWith('file://')) throw new Error(`Could not get the image from ${uri}`);
    return new Context();
  },
});
