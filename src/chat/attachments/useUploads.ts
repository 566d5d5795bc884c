import { useState } from 'react';

import { api } from '@/core/api';
import { accepted } from '@/core/http';
import { $notifier, $toash } from '@/core/notices';
import { useIsThere } from '@/core/useIsThere';
import type { PickedPicture } from '@/platform/pictures';

import type { ChatAttachment } from '../talk/ChatViewMessage';

const BANNER_SHOWS_FOR_MS = 5000;
/** Something is seen to happen before the first part has gone. */
const BEGUN = 0.1;

/** Stores pictures, several at a time, and hands over each one's record in the order in which they get there. */
export function useUploads(onStored: (picture: ChatAttachment) => void) {
  const [shares, setShares] = useState<ReadonlyMap<PickedPicture, number>>(new Map());
  const isThere = useIsThere();

  const upload = async (picture: PickedPicture) => {
    const follow = (share: number) => setShares((all) => new Map(all).set(picture, share));
    follow(BEGUN);
    try {
      const reply = await api.upload.singleGuest('support_chat', picture, (percent) => follow(percent / 100));
      if (!isThere.current) return;
      const stored = accepted(reply);
      if (stored) onStored(stored);
      else $toash.show({ type: 'error', text1: reply?.message || 'Error upload image' });
    } catch (error) {
      if (isThere.current) $notifier.errorMessage(error, BANNER_SHOWS_FOR_MS);
    } finally {
      setShares((all) => new Map([...all].filter(([other]) => other !== picture)));
    }
  };
  return {
    upload,
    count: shares.size,
    /** Of the one that has the longest way to go. */
    progress: shares.size > 0 ? Math.min(...shares.values()) : undefined,
  };
}
