/*
 * Joins the topic's buttons to the question that may come before the choice of a teacher. What to
 * offer comes from the page's params, not from the loaded topic, so the buttons needn't wait for
 * it.
 */
import { useRef } from 'react';

import type { TopicDetail } from '@/core/model/topicRecords';
import { useParams } from '@/shell/router';

import { TopicButtonComponent } from '../buttons/TopicButtonComponent';
import { offersLesson } from './offersLesson';
import { CanScheduleModal, type CanScheduleRef } from './step/CanScheduleModal';
import { stepToConfirm } from './step/stepToConfirm';

/** The way to a lesson, where the opener has told in which place the topic was found. */
export function LessonActions({ topic: detail }: { topic?: TopicDetail }) {
  const params = useParams('TopicDetailScreen');
  const { button, requestParams, topic, topicIndex, isTomorrow, isRestudy } = params;
  const confirmation = useRef<CanScheduleRef>(null);
  // This return must stay below the hooks, which have to run in the same order on each render.
  if (!offersLesson(params)) return null;

  const { roadmap } = requestParams;
  // Returning true keeps the buttons from opening `SelectMod`, as the modal has taken over. An
  // undefined `roadmap` gives no step, so the press goes straight on.
  const onJoin = () => {
    const step = roadmap && stepToConfirm(roadmap, topicIndex);
    if (step) confirmation.current?.onShow(step);
    return step !== undefined;
  };
  return (
    <>
      <TopicButtonComponent
        buttons={button}
        topic={{ ...topic, ...detail }}
        requestParams={requestParams}
        isTomorrow={isTomorrow}
        isRestudy={isRestudy}
        fromTopicDetail
        overrideAction={{ onJoin }}
      />
      <CanScheduleModal ref={confirmation} />
    </>
  );
}
