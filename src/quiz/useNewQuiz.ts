import { useEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectData } from '@/core/http';
import { messageOf } from '@/core/http/ApiError';
import type { UserQuiz } from '@/core/model/quizRecords';
import { $alert, $notifier } from '@/core/notices';
import { $t } from '@/i18n';
import { useClosePage, useParams } from '@/shell/router';
import { useLocalSound } from '@/ui/sounds';

import { createQuiz } from './createQuiz';

/** Has the service put the page's quiz together, and starts it. Without one, or without questions, the page closes. */
export function useNewQuiz(): UserQuiz | undefined {
  const { roomId, quizId } = useParams('Quiz');
  const { play } = useLocalSound();
  const close = useClosePage();
  const [quiz, setQuiz] = useState<UserQuiz>();

  useEffect(() => {
    let isWanted = true;
    const open = async () => {
      try {
        const created = expectData(await createQuiz({ room_id: roomId, quiz_id: quizId }));
        if (!isWanted) return;
        if (created.questions.length === 0) {
          close();
          return $notifier.alert($t('quiz.quiznotfound'));
        }
        // The answers count without it, too.
        api.quiz.start({ user_quiz_id: created.id }).catch((error) => console.warn('[QUIZ]', error));
        void play('start');
        setQuiz(created);
      } catch (error) {
        if (isWanted) $alert.show('Oops', messageOf(error), [{ text: 'OK', onPress: close }]);
      }
    };
    void open();
    return () => {
      isWanted = false;
    };
    // Each page has one quiz.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return quiz;
}
