import { useAppSelector } from '@/core/store/store';
import { $router } from '@/shell/router';

import BannerFullscreenView from './banners/BannerFullscreenView';
import GeneralDeeplinkHandler from './links/GeneralDeeplinkHandler';

/** What lies over the screens of a signed-in learner, and leaves a lesson alone. */
export default function SignedInLayer() {
  // A change of route is what opens and closes the lesson's screen.
  const isInRoom = useAppSelector((state) => state.NavigationState.current === 'Room') || $router.isInRoom();
  return (
    <>
      <GeneralDeeplinkHandler isInRoom={$router.isInRoom} />
      <BannerFullscreenView isInRoom={isInRoom} />
    </>
  );
}
