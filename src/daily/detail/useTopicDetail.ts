import { useEffect } from 'react';

import type { Id } from '@/core/model/Id';
import type { TopicDetail } from '@/core/model/topicRecords';
import { $notifier } from '@/core/notices';
import { useFetchTopicDetail } from '@/core/queries/detailQueries';
import { useClosePage } from '@/shell/router';

/** The topic of a page, once it is there. A page whose topic can't be had says why and closes. */
export function useTopicDetail(id: Id): TopicDetail | undefined {
  const close = useClosePage();
  const { data, error, isPending } = useFetchTopicDetail(id);
  const topic = data?.data;
  const isMissing = !id || (!isPending && !topic);
  useEffect(() => {
    if (!isMissing) return;
    $notifier.errorMessage(error);
    close();
    // Once is enough.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isMissing]);
  return topic;
}
