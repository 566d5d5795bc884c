import { useRef, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { $notifier } from '@/core/notices';
import { useIsThere } from '@/core/useIsThere';
import type { PickedPicture } from '@/platform/pictures';
import { usePicturePicker } from '@/ui';

import { shownPercent } from './accountForm';

const BANNER_SHOWS_FOR_MS = 5000;

/** Raises when the service has not kept the picture. */
async function store({ file }: PickedPicture, onProgress: (percent: number) => void): Promise<string> {
  const reply = await api.upload.single('avatars', file, onProgress);
  const picture = reply && expectSuccess(reply).data;
  if (!picture) throw new Error(reply?.message);
  return picture.url;
}

/** Lets the learner pick a picture, shows it and stores it at once, one at a time. */
export function usePictureUpload(onStored: (address: string) => void) {
  const [picked, setPicked] = useState<string>();
  const [percent, setPercent] = useState<number>();
  const upload = useRef<Promise<string>>(undefined);
  const isThere = useIsThere();

  const picker = usePicturePicker(async (picture) => {
    setPicked(picture.file);
    setPercent(0);
    upload.current = store(picture, (sent) => setPercent(shownPercent(sent)));
    try {
      onStored(await upload.current);
    } catch (error) {
      setPicked(undefined);
      if (isThere.current) $notifier.errorMessage(error, BANNER_SHOWS_FOR_MS);
    } finally {
      upload.current = undefined;
      setPercent(undefined);
    }
  });
  return {
    /** On this device. Nothing if there is none, or if it was refused. */
    picked,
    percent,
    choose: () => (upload.current ? undefined : void picker.chooseImage()),
    /** The address of a picture that is on its way, once it is there. Raises if it doesn't get there. */
    arrival: () => upload.current,
  };
}
