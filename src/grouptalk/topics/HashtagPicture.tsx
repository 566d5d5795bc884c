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
    <View style={[styles.texts, size === 'lg' && styles.middle]}>
      {code !== '' && <I18Text text={`#${code}`} size={size === 'lg' ? 28 : size} weight="bold" numberOfLines={2} color={COLOR.white} />}
      {topicCount !== 0 && (
        <I18Text tx="roomTalk.topic.theme" txOptions={{ count: topicCount }} size="xs" color={COLOR.white} />
      )}
    </View>
  </>
);

const styles = StyleSheet.create({
  texts: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    gap: 2,
    padding: 12,
    paddingTop: 56,
    // White letters can be read on it, whatever the picture shows.
    backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0), rgba(0, 0, 0, 0.25) 25%, rgba(0, 0, 0, 0.65) 55%, rgba(0, 0, 0, 0.75))',
  } as ViewStyle,
  middle: { alignItems: 'center', paddingBottom: 20 },
});
