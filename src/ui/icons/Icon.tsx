import {
  Platform,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { ChasingDots } from './ChasingDots';
import { IconPicture } from './IconPicture';
import type { IconPictureProps } from './types';

type IconProps = IconPictureProps &
  Omit<TouchableOpacityProps, 'style' | 'children'> & {
    containerStyle?: StyleProp<ViewStyle>;
    isLoading?: boolean;
  };

const REACH = { top: 10, bottom: 10, left: 10, right: 10 };
// Browsers know no "imagebutton".
const pressableRole = Platform.OS === 'web' ? 'button' : 'imagebutton';

/** A picture of the registry; with `onPress` a button, with `isLoading` under a spinner. */
export function Icon({ icon, color, size, resizeMode, style, containerStyle, isLoading, ...wrapper }: IconProps) {
  const content = (
    <>
      <IconPicture icon={icon} color={color} size={size} resizeMode={resizeMode} style={style} />
      {isLoading && (
        <View style={styles.spinner}>
          <ChasingDots />
        </View>
      )}
    </>
  );
  if (wrapper.onPress) {
    return (
      <TouchableOpacity accessibilityRole={pressableRole} hitSlop={REACH} {...wrapper} style={containerStyle}>
        {content}
        {Platform.OS === 'web' && <TouchArea hitSlop={wrapper.hitSlop ?? REACH} />}
      </TouchableOpacity>
    );
  }
  const role = wrapper.accessibilityLabel ? 'image' : undefined;
  return (
    <View accessibilityRole={role} hitSlop={REACH} {...(wrapper as object)} style={containerStyle}>
      {content}
    </View>
  );
}

/** Browsers ignore `hitSlop`: there an invisible layer reaches beyond the icon's edges. */
function TouchArea({ hitSlop }: Pick<TouchableOpacityProps, 'hitSlop'>) {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : (hitSlop ?? {});
  return <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />;
}

const styles = StyleSheet.create({
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
