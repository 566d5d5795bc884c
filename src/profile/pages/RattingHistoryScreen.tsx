import { api } from '@/core/api';
import { useClosePage, useParams } from '@/shell/router';
import { CloseButton } from '@/ui';

import { RatingPage } from './RatingPage';
import { useEventPage } from './useEventPage';

/** A teacher's rating, from the list of all of them. */
export default function RattingHistoryScreen() {
  const { id } = useParams('RattingHistoryScreen');
  const url = useEventPage(() => api.popup.getRattingHistoryDetail(id));
  return <RatingPage url={url} wayBack={<CloseButton onPress={useClosePage()} />} />;
}
