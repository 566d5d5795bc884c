import { StyleSheet, View } from 'react-native';

import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { Avatar, I18Text, Icon, Image, Touch, Video, videoIdOf } from '@/ui';
import { COLOR } from '@/ui/theme';

interface DailyModeratorViewProps {
  mod: ModeratorSuggestion;
  /** Opens the profile. */
  onOpen: () => void;
}

/** One of the best teachers: the introduction, and the way to the profile. */
export function DailyModeratorView({ mod, onOpen }: DailyModeratorViewProps) {
  const { moderator_info: info, rating_score, vote_count, intro_video } = mod;
  const video = videoIdOf(intro_video);
  return (
    <View style={styles.card}>
      {video ? (
        <Video id={video} label={`Video: ${info.name}`} style={styles.media} />
      ) : (
        <Image source={info.avatar} style={styles.media} />
      )}
      <Touch role="button" onPress={onOpen} style={styles.info}>
        <Avatar uri={info.avatar} size={44} country={info.country} />
        <View style={styles.texts}>
          <I18Text text={info.name} weight="medium" numberOfLines={1} />
          <View style={styles.rating}>
            <Icon icon="starempty" size={14} />
            <I18Text text={rating_score.toFixed(1)} size="xs" />
            <I18Text
              tx="daily.reviewTeacher"
              txOptions={{ number: vote_count }}
              size="xs"
              color={COLOR.gray[700]}
              numberOfLines={1}
              style={styles.votes}
            />
          </View>
        </View>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, borderWidth: 1, borderColor: COLOR.gray[200] },
  media: { height: 116, borderTopStartRadius: 15, borderTopEndRadius: 15 },
  info: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 15 },
  texts: { flex: 1, gap: 2 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  votes: { flexShrink: 1 },
});
