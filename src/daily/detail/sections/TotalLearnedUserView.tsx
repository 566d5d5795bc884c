import { StyleSheet, View } from 'react-native';

import { UserLevel } from '@/core/model/enums';
import type { TopicDetail } from '@/core/model/topicRecords';
import { useUserInfo } from '@/core/store/accessors';
import { Avatar, I18Text, I18TextMarkdown, PillButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import { fakeTotalLearner } from './fakeTotalLearner';

const FACES = 3;

interface TotalLearnedUserViewProps {
  topic: Pick<TopicDetail, 'top_learners' | 'learner_count'>;
  /** Opens their recorded lessons. */
  onPress: () => void;
}

/** Who has had a lesson on the topic, and the way to listen to them. */
export function TotalLearnedUserView({ topic: { top_learners, learner_count }, onPress }: TotalLearnedUserViewProps) {
  const canListen = useUserInfo()?.level !== UserLevel.TEST;
  const total = fakeTotalLearner(learner_count);
  if (!total && !canListen) return null;
  return (
    <View style={styles.row}>
      {total !== '' && (
        <View style={styles.learners}>
          <View style={styles.faces}>
            {top_learners.slice(0, FACES).map(({ user_avatar }, index) => (
              <Avatar
                key={index}
                uri={user_avatar}
                size={28}
                style={[styles.face, { zIndex: FACES - index }, index > 0 && styles.overlapping]}
              />
            ))}
            {top_learners.length > FACES && (
              <View style={styles.count}>
                <I18Text text={`+${total}`} size="xxs" weight="medium" />
              </View>
            )}
          </View>
          <I18TextMarkdown tx="common.totalLearned" txOptions={{ total }} sizes={{ body: 'xs' }} />
        </View>
      )}
      {canListen && <PillButton tx="common.listen" icon="volumeUp" onPress={onPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  learners: { flexShrink: 1, gap: 4 },
  faces: { flexDirection: 'row', alignItems: 'center' },
  face: { borderWidth: 2, borderRadius: 16, borderColor: COLOR.white },
  overlapping: { marginStart: -10 },
  count: {
    marginStart: 4,
    borderRadius: 12,
    paddingHorizontal: 8,
    paddingVertical: 4,
    backgroundColor: COLOR.gray[100],
  },
});
