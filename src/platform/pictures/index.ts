import { fitWithin } from './fitWithin';
import type { PicturePicker } from './types';

export type { PickedPicture, PicturePicker } from './types';

const JPEG = 'image/jpeg';

/** The browser's own dialog. On phones and tablets `capture` opens the camera, elsewhere there is none to open. */
function choose(capture?: 'environment'): Promise<File | undefined> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
  if (capture) input.capture = capture;
  return new Promise((resolve) => {
    input.addEventListener('change', () => resolve(input.files?.[0]));
    input.addEventListener('cancel', () => resolve(undefined));
    input.click();
  });
}

async function asSmallJpeg(file: File): Promise<string> {
  const picture = await createImageBitmap(file);
  const canvas = Object.assign(document.createElement('canvas'), fitWithin(picture));
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser cannot draw');
  // What was transparent would turn black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, JPEG, 0.85));
  return URL.createObjectURL(blob ?? file);
}

async function pick(capture?: 'environment') {
  const file = await choose(capture);
  return file && { file: await asSmallJpeg(file), mime: JPEG };
}

export const pictures: PicturePicker = {
  fromGallery: () => pick(),
  fromCamera: () => pick('environment'),
};
