import { useTranslation } from '@/i18n';
import { useRatingPage } from '@/realtime/dialogs/useRatingPage';
import { useClosePage, useParams } from '@/shell/router';
import { Icon } from '@/ui';

import { RatingPage } from './RatingPage';

/** A teacher's rating, from a popup or a link. The popups that wait go on by themselves when it is left. */
export default function RateInfoScreen() {
  const { t } = useTranslation();
  const { historyId } = useParams('RateInfoScreen');
  const close = useClosePage();
  return (
    <RatingPage
      {...useRatingPage(historyId)}
      wayBack={<Icon icon="backButton" size={30} accessibilityLabel={t('common.back')} onPress={close} />}
    />
  );
}
