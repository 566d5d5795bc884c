import { useIsTrialVietNamUser } from '@/core/store/segments';
import { useClosePage, useParams } from '@/shell/router';
import { MainButton } from '@/ui';

/** While the first lesson is being set up: takes this topic for it. */
export function TrialChoice() {
  const { isTrialLesson, handlerSelectTopic } = useParams('TopicDetailScreen');
  const isStarter = useIsTrialVietNamUser();
  const close = useClosePage();
  if (!isTrialLesson) return null;
  const choose = () => {
    close();
    handlerSelectTopic?.();
  };
  return <MainButton tx={isStarter ? 'courses.choose' : 'registerInfo.buttonTrial'} onPress={choose} />;
}
