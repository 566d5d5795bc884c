import { StyleSheet, View, type ViewStyle } from 'react-native';

import { I18Text, Image } from '@/ui';
import { COLOR } from '@/ui/theme';

interface HashtagPictureProps {
  image: string;
  code: string;
  topicCount: number;
  size?: 'sm' | 'lg';
}

/** Fills its place with a hashtag: the picture, and at its foot what is known of it. */
export const HashtagPicture = ({ image, code, topicCount, size = 'sm' }: HashtagPictureProps) => (
  <>
    <Image source={image} style={StyleSheet.absoluteFill as object} />
    <View style={styles.veil} />
    <View style={styles.texts}>
      {code !== '' && <I18Text text={`#${code}`} size={size} weight="bold" numberOfLines={2} color={COLOR.white} />}
      {topicCount !== 0 && (
        <I18Text tx="roomTalk.topic.theme" txOptions={{ count: topicCount }} size="xs" color={COLOR.white} />
      )}
    </View>
  </>
);

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    // White letters can be read on it, whatever the picture shows.
    backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0.1), rgba(0, 0, 0, 0.65) 65%, rgba(0, 0, 0, 0.8))',
  } as ViewStyle,
  texts: { position: 'absolute', start: 0, end: 0, bottom: 0, gap: 2, padding: 12 },
});
