import { api } from '@/core/api';
import type { OwnWord } from '@/core/api/vocabulary';
import { type Envelope, expectSuccess } from '@/core/http';
import { $t } from '@/i18n';

/** Looks among the newest words for one that the learner has just written, and answers as if it came now. */
export async function findOwnWord({ vocabulary, meaning }: OwnWord): Promise<Envelope<unknown> | undefined> {
  const { data } = expectSuccess(await api.vocabulary.getVocabAll());
  const isKept = data?.some(
    (known) => known.topic_id === null && known.vocabulary === vocabulary && known.meaning === meaning,
  );
  return isKept ? { error_code: 0, message: $t('vocabulary.bookmark_tab_remember'), data: null } : undefined;
}
