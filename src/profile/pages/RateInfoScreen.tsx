import { useEffect, useState } from 'react';

import { api } from '@/core/api';
import { useTranslation } from '@/i18n';
import { useClosePage, useParams } from '@/shell/router';
import { Icon } from '@/ui';

import { RatingPage } from './RatingPage';

/** A teacher's rating, from a popup or a link. The popups that wait go on by themselves when it is left. */
export default function RateInfoScreen() {
  const { t } = useTranslation();
  const { historyId } = useParams('RateInfoScreen');
  const [url, setUrl] = useState<string>();
  const close = useClosePage();
  useEffect(() => {
    api.popup.getLinkRate(historyId).then(
      ({ data }) => setUrl(data?.embed_url),
      () => undefined,
    );
  }, [historyId]);
  return (
    <RatingPage
      url={url}
      wayBack={<Icon icon="backButton" size={30} accessibilityLabel={t('common.back')} onPress={close} />}
    />
  );
}
