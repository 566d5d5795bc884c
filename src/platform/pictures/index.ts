import { fitWithin } from './fitWithin';
import type { PicturePicker } from './types';

export type { PickedPicture, PicturePicker } from './types';

const JPEG = 'image/jpeg';

/** The browser's own dialog. On phones and tablets `capture` opens the camera, elsewhere there is none to open. */
async function choose(capture?: 'environment'): Promise<File | undefined> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*', hidden: true });
  if (capture) input.capture = capture;
  // Safari tells nothing of one that stands outside the page.
  document.body.append(input);
  await new Promise((resolve) => {
    input.addEventListener('change', resolve);
    input.addEventListener('cancel', resolve);
    input.click();
  });
  input.remove();
  return input.files?.[0];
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
  // The address holds the picture itself: nobody has to give it back.
  return canvas.toDataURL(JPEG, 0.85);
}

async function pick(capture?: 'environment') {
  const file = await choose(capture);
  return file && { file: await asSmallJpeg(file), mime: JPEG };
}

export const pictures: PicturePicker = {
  fromGallery: () => pick(),
  fromCamera: () => pick('environment'),
};
