import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Flag } from '../flag/Flag';
import { iconRegistry } from '../icons';
import { COLOR } from '../theme';
import { Image } from './Image';

interface AvatarProps {
  /** Address of the picture. A drawing stands in for one that is missing. */
  uri?: string | null;
  size: number;
  /** Two letters, as "VN": puts its flag at the lower edge. */
  country?: string;
  /** The accessible name of a button. */
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Somebody's round picture. */
export function Avatar({ uri, size, country, label, onPress, style }: AvatarProps) {
  const flagSize = Math.max(16, Math.round(size * 0.36));
  return (
    <View style={style}>
      <Image
        source={uri ?? undefined}
        defaultSource={iconRegistry.avatarDefault}
        accessibilityLabel={label}
        onPress={onPress}
        style={[styles.picture, { width: size, height: size, borderRadius: size / 2 }]}
      />
      {country ? <Flag country={country} size={flagSize} style={styles.flag} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: COLOR.gray[100] },
  flag: {
    position: 'absolute',
    end: -2,
    bottom: -2,
    borderWidth: 1.5,
    borderColor: COLOR.white,
    pointerEvents: 'none',
  },
});
