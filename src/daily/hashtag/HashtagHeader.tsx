import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import { useFetchHashtagDetail } from '@/core/queries/detailQueries';
import { AVATAR_DEFAULT_IMAGE } from '@/shell/router';
import { I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { shade } from '../shade';
import { Panorama } from './Panorama';

interface HashtagHeaderProps {
  id: Id;
  code: string;
  hashtagCount: number;
  image: string;
}

/** The hashtag on its picture. What its opener knows of it stands there until the service has told more. */
export function HashtagHeader({ id, code, hashtagCount, image }: HashtagHeaderProps) {
  const { data: reply, isLoading } = useFetchHashtagDetail(id);
  const detail = reply?.data;
  return (
    <View style={styles.header}>
      <Panorama source={image || detail?.image || (isLoading ? '' : AVATAR_DEFAULT_IMAGE)} height={HEIGHT} />
      <View style={styles.foot}>
        <I18Text
          role="heading"
          aria-level={1}
          size={28}
          weight="bold"
          numberOfLines={2}
          align="center"
          color={COLOR.white}
        >
          #{detail?.code ?? code}
        </I18Text>
        <I18Text color={COLOR.white}>
          {detail?.topic_count ?? hashtagCount} <I18Text tx="home.learnByTopic" color={COLOR.white} />
        </I18Text>
      </View>
    </View>
  );
}

const HEIGHT = 220;

const styles = StyleSheet.create({
  header: { height: HEIGHT, justifyContent: 'flex-end', marginBottom: 8, overflow: 'hidden' },
  foot: {
    alignItems: 'center',
    gap: 4,
    paddingTop: 60,
    paddingHorizontal: SPACE.dialog,
    paddingBottom: 16,
    backgroundImage: shade(180, 0, 60, 'px'),
  },
});
