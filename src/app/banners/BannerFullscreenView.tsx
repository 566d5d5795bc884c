import { useEffect } from 'react';

import { api } from '@/core/api';
import { accepted } from '@/core/http';
import type { Banner } from '@/core/model/socialRecords';
import { useStateOf } from '@/core/State';
import { useIsInReview } from '@/core/store/accessors';
import { useIsTrialVietNamUser } from '@/core/store/segments';
import { useTranslation } from '@/i18n';
import { appState } from '@/platform/appState';
import { front } from '@/realtime/services';
import { $router, onPageChange } from '@/shell/router';
import { Guard, Overlay, TapShield } from '@/ui';
import { useLast } from '@/ui/motion';

import { BannerCard } from './BannerCard';
import { BannerQueue } from './BannerQueue';
import { FloatBannerButton } from './FloatBannerButton';

const banners = new BannerQueue(
  async () => accepted(await api.common.getListBanner()) ?? [],
  () => $router.current()?.name,
);

/** Draws the service's offers over every screen of a signed-in learner, when nothing more important is there. */
export default function BannerFullscreenView() {
  const { t } = useTranslation();
  const { current, float, isFloatVisible } = useStateOf(banners.state);
  const isInReview = useIsInReview();
  const isNewcomer = useIsTrialVietNamUser();
  const turn = useStateOf(front);
  const isInRoom = turn === 'call';
  const isDrawn = !isInReview && !isNewcomer && !isInRoom;
  const card = isDrawn && turn === 'banner' ? current : undefined;
  const shown = useLast(card);

  useEffect(() => {
    void banners.start();
    const removals = [onPageChange(banners.followRoute), appState.listen(banners.followApp)];
    return () => {
      removals.forEach((remove) => remove());
      banners.stop();
    };
  }, []);

  useEffect(() => {
    if (!isInRoom) banners.checkRoom();
  }, [isInRoom, current]);

  return (
    <>
      {isDrawn && isFloatVisible && float && (
        <Guard of={float}>
          <Float banner={float} />
        </Guard>
      )}
      {shown && (
        <Overlay
          isShown={card !== undefined}
          from="bottom"
          dim={0.3}
          label={t('common.seeDetail')}
          onClose={banners.dismiss}
          onGone={banners.checkRoom}
        >
          <Guard of={shown} onFail={banners.proceed}>
            <BannerCard key={shown.id} banner={shown} onProceed={banners.proceed} onDismiss={banners.dismiss} />
          </Guard>
        </Overlay>
      )}
      <TapShield of={card} />
    </>
  );
}

const Float = ({ banner: { image, url } }: { banner: Banner }) => (
  <FloatBannerButton image={image.url} url={url} onClose={banners.closeFloat} />
);
