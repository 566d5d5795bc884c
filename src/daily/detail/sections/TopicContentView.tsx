import { StyleSheet, View } from 'react-native';

import { UserLevel } from '@/core/model/enums';
import type { TopicDetail } from '@/core/model/topicRecords';
import { useUserInfo } from '@/core/store/accessors';
import { toImageURI } from '@/core/toImageURI';
import { $router } from '@/shell/router';
import { I18Text, PillButton } from '@/ui';

import { DetailSection } from './DetailSection';

type Tag = TopicDetail['hash_tags'][number];

const openHashtag = ({ hash_tag_id, hash_tag_code, topic_count, image, topic_thumb }: Tag) =>
  $router.push('ListHashtagScreen', {
    id: hash_tag_id,
    code: hash_tag_code,
    hashtagCount: topic_count,
    image: image || toImageURI(topic_thumb, 512),
  });

/** What the topic is about, and the hashtags that hold more of the kind. */
export function TopicContentView({ topic }: { topic: Pick<TopicDetail, 'content' | 'hash_tags'> }) {
  const { content, hash_tags } = topic;
  const isPlaced = useUserInfo()?.level !== UserLevel.TEST;
  if (!content) return null;
  return (
    <DetailSection title="Info">
      <I18Text text={content} style={styles.text} />
      {isPlaced && hash_tags.length > 0 && (
        <View style={styles.tags}>
          {hash_tags.map((tag) => (
            <PillButton
              key={tag.hash_tag_id}
              label={`#${tag.hash_tag_code}`}
              look="tinted"
              onPress={() => openHashtag(tag)}
            />
          ))}
        </View>
      )}
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 23 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
