import { StyleSheet } from 'react-native';

import { IMAGE_DEFAULT } from '@/core/config';
import type { Hashtag } from '@/core/model/topicRecords';
import { toImageURI } from '@/core/toImageURI';
import { $router } from '@/shell/router';
import { I18Text, Image, ShimmerPlaceholder, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

/** A hashtag to step into. Without one it stands for a hashtag that is on its way. */
export function HashtagTile({ hashtag }: { hashtag?: Hashtag }) {
  if (!hashtag) return <ShimmerPlaceholder loading shimmerStyle={[styles.picture, styles.coming]} />;
  const { id, code, image, topic_thumb, topic_count: hashtagCount } = hashtag;
  const open = () =>
    $router.push('ListHashtagScreen', {
      id,
      code,
      hashtagCount,
      image: toImageURI(topic_thumb, 512) || image || IMAGE_DEFAULT,
    });
  return (
    <Touch role="button" onPress={open} style={styles.tile}>
      <Image source={image} style={styles.picture} />
      <I18Text text={`#${code}`} size="xs" weight="medium" numberOfLines={1} />
    </Touch>
  );
}

const size = isTablet ? { width: 163, height: 91 } : { width: 136, height: 68 };
const TEXT = 24;

const styles = StyleSheet.create({
  tile: { width: size.width, height: size.height + TEXT, gap: 4, borderRadius: 12 },
  picture: { ...size, borderRadius: 12 },
  coming: { margin: 0, marginBottom: TEXT },
});
