/** As large as the app needs a photo on any screen, and quick to send. */
const most = { width: 1_200, height: 800 };

/** Makes the picture at that address a photo as the app keeps them: base64 text of a JPEG that fits 1,200 by 800 points. */
export async function toPhoto(uri: string): Promise<string> {
  const image = new Image();
  image.src = uri;
  await image.decode();
  const { naturalWidth, naturalHeight } = image;
  const scale = Math.min(1, most.width / naturalWidth, most.height / naturalHeight);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(naturalWidth * scale);
  canvas.height = Math.round(naturalHeight * scale);
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', 0.7).replace(/^.*,/, '');
}

/**
 * Lets people choose a picture of theirs and answers with it as a photo; undefined when they choose none. Fails when
 * the picture can't be read.
 */
export async function choosePhoto(): Promise<string | undefined> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  const file = await new Promise<File | undefined>(resolve => {
    input.addEventListener('change', () => resolve(input.files?.[0]));
    input.addEventListener('cancel', () => resolve(undefined));
    input.click();
  });
  if (file === undefined) return undefined;
  const uri = URL.createObjectURL(file);
  return toPhoto(uri).finally(() => URL.revokeObjectURL(uri));
}
