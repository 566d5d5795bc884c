import { StyleSheet, View, type ViewStyle } from 'react-native';

import { I18Text, Image } from '@/ui';
import { COLOR } from '@/ui/theme';

interface HashtagPictureProps {
  image: string;
  code: string;
  topicCount: number;
  isLarge?: boolean;
}

/** Fills its place with a hashtag's picture, its name and the number of its topics. */
export const HashtagPicture = ({ image, code, topicCount, isLarge = false }: HashtagPictureProps) => (
  <>
    <Image source={image} style={StyleSheet.absoluteFill as object} />
    <View style={[styles.texts, isLarge && styles.middle]}>
      {code !== '' && (
        <I18Text text={`#${code}`} size={isLarge ? 28 : 'sm'} weight="bold" numberOfLines={2} color={COLOR.white} />
      )}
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
    backgroundImage: 'linear-gradient(#0000, #00000040 25%, #000000a6 55%, #000000bf)',
  } as ViewStyle,
  middle: { alignItems: 'center', paddingBottom: 20 },
});
