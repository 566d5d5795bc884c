/*
 * Holds the state of one rating and sends it. The catalogue of reasons is loaded once, and the
 * reasons offered are derived from it and the current score at each render. Sending gathers score,
 * reasons and comment, shows the service's message and then calls `onSent`.
 */
import { useEffect, useState } from 'react';

import { api } from '@/core/api';
import type { TeacherRating } from '@/core/api/relation';
import { expectSuccess } from '@/core/http';
import type { RatingScore } from '@/core/model/afterLessonRecords';
import { $notifier } from '@/core/notices';
import { toggled } from '@/core/toggled';
import { useIsThere } from '@/core/useIsThere';
import { useTask } from '@/core/useTask';
import { write } from '@/core/write';

import { reasonsFor } from './rating';

/**
 * The nonce is supplied by `write`, so the caller passes the rating alone.
 */
const sendRating = write(
  (rating: Omit<TeacherRating, 'nonce'>, nonce: string) => api.relation.postContentRateMod({ nonce, ...rating }),
  { nonce: true },
);

/** What the learner says about the teacher, and its sending. Once the view has gone, `onSent` is not called. */
export function useRating(roomId: string, modId: number, onSent: () => void) {
  // Empty until the reply comes, and still empty if loading fails; then no reasons are offered.
  const [catalogue, setCatalogue] = useState<readonly RatingScore[]>([]);
  const [score, setScore] = useState(0);
  const [chosen, setChosen] = useState<readonly number[]>([]);
  const [comment, setComment] = useState('');
  const isThere = useIsThere();

  useEffect(() => {
    api.relation
      .getContentRateMod()
      .then((reply) => setCatalogue(expectSuccess(reply).data))
      // The stars alone say enough.
      .catch(() => undefined);
  }, []);

  const { isBusy, run } = useTask(async () => {
    const { message } = await sendRating({
      moderator_id: modId,
      room_id: roomId,
      score,
      comments: [...chosen],
      other_comment: comment,
    });
    // Shown even when the view has gone, because the rating was sent all the same. Calling
    // `onSent` then could close a page that the learner has opened since.
    $notifier.success(message ?? '');
    if (isThere.current) onSent();
  });

  return {
    score,
    rate(stars: number) {
      // The reasons for one score say nothing about another.
      if (stars !== score) setChosen([]);
      setScore(stars);
    },
    reasons: reasonsFor(catalogue, score),
    chosen,
    // Works on the latest choice, so two quick presses both count.
    toggle: (id: number) => setChosen((now) => toggled(now, id)),
    comment,
    setComment,
    isSending: isBusy,
    send: () => void run(),
  };
}
