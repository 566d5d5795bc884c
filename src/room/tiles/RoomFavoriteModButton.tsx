import { useContext, useEffect } from 'react';

import { DailyFavouriteModButton } from '@/booking';
import { modStatsAction } from '@/core/store/relationActions';
import { useAppDispatch } from '@/core/store/store';
import { useRoom } from '@/realtime';

import { onPicture } from './onPicture';
import { SmallTile } from './SmallTile';

/** The heart of the lesson's teacher. */
export function RoomFavoriteModButton() {
  const isSmall = useContext(SmallTile);
  const dispatch = useAppDispatch();
  const id = useRoom().room?.moderator?.id;
  useEffect(() => {
    // Without an answer the heart is empty, and a press still counts.
    if (id) dispatch(modStatsAction(id)).catch(() => undefined);
  }, [id, dispatch]);
  return id ? <DailyFavouriteModButton modID={id} size={isSmall ? 22 : 32} style={onPicture} /> : null;
}
