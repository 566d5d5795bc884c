import { StyleSheet, View } from 'react-native';

import { Icon, Image } from '@/ui';
import { COLOR } from '@/ui/theme';

import { Coming } from './Coming';

const PROPORTIONS = 16 / 9;

/** Without an address it stands for a picture that is on its way; "" is a topic that has none. */
export function TopicPicture({ uri }: { uri?: string }) {
  if (uri === undefined) return <Coming aspectRatio={PROPORTIONS} />;
  const blank = (
    <View style={styles.blank}>
      <Icon icon="file" size={32} color={COLOR.white} />
    </View>
  );
  return <Image source={uri} fallback={blank} style={styles.picture} />;
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: PROPORTIONS, borderRadius: 12 },
  blank: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLOR.primary[500],
  },
});
