import type { TopicActionButton } from '@/core/model/topicRecords';
import { useIsGlobalUnfinishPurchaseCourse } from '@/core/store/segments';
import { room } from '@/realtime/services';
import { $router, type ListedTopic, type TopicRequestParams } from '@/shell/router';

import { CardButtons } from './CardButtons';
import { PageButtons } from './PageButtons';
import { type Offer, offersListening, topicOffers } from './topicOffers';

interface TopicButtonComponentProps {
  /** What the service offers on the topic, in the order to show it. */
  buttons: readonly TopicActionButton[];
  /** In a hashtag's rows nothing leads to other learners' lessons. */
  type?: 'daily' | 'hashtag';
  topic?: ListedTopic & { title?: string; topic_title?: string; room_id?: string };
  requestParams: TopicRequestParams;
  isTomorrow?: boolean;
  isRestudy?: boolean;
  /** At the foot of the topic's own page: wide, with tooltips. */
  fromTopicDetail?: boolean;
  /** Takes over the way to the choice of a teacher where it returns true. */
  overrideAction?: { onJoin: () => boolean };
  /** The walkthrough of new learners ends at its "Join". */
  isCopilotComponent?: boolean;
}

/** The learner's step from a topic to a lesson on it. */
export function TopicButtonComponent({
  buttons,
  type = 'daily',
  topic,
  requestParams: { topicId, roadmap, hashtagId, scheduleId, topicHashtagID },
  isTomorrow,
  isRestudy,
  fromTopicDetail,
  overrideAction,
  isCopilotComponent = false,
}: TopicButtonComponentProps) {
  const isChoosingCourse = useIsGlobalUnfinishPurchaseCourse();
  const offers = topicOffers(buttons, { isRestudy, isTomorrow, fromTopicDetail, isChoosingCourse });

  const take = ({ leadsTo }: Offer) => {
    if (leadsTo === 'room' && topic?.room_id) {
      // The room tells by itself what went wrong.
      room.onAccept(topic.room_id).catch(() => undefined);
    }
    if (leadsTo === 'teachers' && !overrideAction?.onJoin()) {
      $router.push('SelectMod', {
        topic,
        topicId,
        fromRoadmap: roadmap,
        hashtagID: hashtagId,
        scheduleId,
        topicHashtagID,
        isTomorrow,
      });
    }
  };

  if (fromTopicDetail) return <PageButtons offers={offers} onTake={take} />;
  const isDaily = type === 'daily';
  const canListen = isDaily && (offersListening(buttons) || offers.length === 0);
  return (
    <CardButtons
      offers={offers}
      onTake={take}
      listenTo={canListen ? topic : undefined}
      isWide={isDaily}
      isWalkthroughStep={isCopilotComponent}
    />
  );
}
