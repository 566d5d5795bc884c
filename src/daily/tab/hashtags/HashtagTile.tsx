import { StyleSheet } from 'react-native';

import { IMAGE_DEFAULT } from '@/core/config';
import type { Hashtag } from '@/core/model/topicRecords';
import { toImageURI } from '@/core/toImageURI';
import { $router } from '@/shell/router';
import { I18Text, Image, ShimmerPlaceholder, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

interface HashtagTileProps {
  hashtag?: Hashtag;
  /** In a grid that fills its page. */
  width?: number;
}

/** A hashtag to step into. Without one it stands for a hashtag that is on its way. */
export function HashtagTile({ hashtag, width = HASHTAG_WIDTH }: HashtagTileProps) {
  if (!hashtag) return <ShimmerPlaceholder loading shimmerStyle={[styles.picture, styles.coming]} />;
  const height = Math.round(width * SHAPE);
  const { id, code, image, topic_thumb, topic_count: hashtagCount } = hashtag;
  const open = () =>
    $router.push('ListHashtagScreen', {
      id,
      code,
      hashtagCount,
      image: toImageURI(topic_thumb, 512) || image || IMAGE_DEFAULT,
    });
  return (
    <Touch role="button" onPress={open} style={[styles.tile, { width, height: height + TEXT }]}>
      <Image source={image} style={[styles.picture, { width, height }]} />
      <I18Text text={`#${code}`} size="xs" weight="medium" numberOfLines={1} />
    </Touch>
  );
}

export const HASHTAG_WIDTH = isTablet ? 163 : 136;
/** Height to width: otherwise the emblem would touch the edge. */
const SHAPE = isTablet ? 0.56 : 0.5;
const TEXT = 24;

const styles = StyleSheet.create({
  tile: { gap: 4, borderRadius: 12 },
  picture: { borderRadius: 12 },
  coming: { width: HASHTAG_WIDTH, height: Math.round(HASHTAG_WIDTH * SHAPE), margin: 0, marginBottom: TEXT },
});
