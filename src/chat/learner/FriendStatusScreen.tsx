import { useParams } from '@/shell/router';
import { Screen } from '@/ui';

import { LearnerProfile } from '../friends/LearnerProfile';

/** Another learner's page. A link knows only the id. */
export default function FriendStatusScreen() {
  const { friend, type } = useParams('FriendStatus');
  return (
    <Screen safeAreaEdges={['bottom']}>
      <LearnerProfile key={friend.id} id={friend.id} known={friend} type={type} staleTime={0} />
    </Screen>
  );
}
