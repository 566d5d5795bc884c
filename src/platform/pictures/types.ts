export interface PickedPicture {
  /** Its address on the device. */
  file: string;
  mime: string;
}

/** "refused": the learner does not allow it. Undefined: none was picked. */
type Picked = PickedPicture | 'refused' | undefined;

/** One picture of the learner's, as a JPEG of at most 1000 by 1000 points. */
export interface PicturePicker {
  fromGallery(): Promise<Picked>;
  fromCamera(): Promise<Picked>;
}
