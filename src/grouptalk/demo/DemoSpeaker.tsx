import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Avatar, Flag, I18Text, LottieAnimationView } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

interface DemoSpeakerProps {
  name: string;
  avatar: string;
  country: string;
  style?: StyleProp<ViewStyle>;
}

/** One of those who talk in the recorded room. */
export const DemoSpeaker = ({ name, avatar, country, style }: DemoSpeakerProps) => (
  <View style={style}>
    <View style={styles.tile}>
      <Avatar uri={avatar} size={isTablet ? 80 : 48} />
      <View style={styles.foot}>
        <LottieAnimationView type="speak" autoPlay loop speed={0.5} style={styles.voice} />
        <View style={styles.name}>
          <Flag country={country} size={14} />
          <I18Text text={name} size={isTablet ? 'xs' : 'xxs'} weight="bold" numberOfLines={1} color={COLOR.white} style={styles.text} />
        </View>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  tile: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: COLOR.gray[800],
  },
  foot: { position: 'absolute', start: 8, end: 8, bottom: 8, gap: 2 },
  voice: { width: 20, height: 20 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
