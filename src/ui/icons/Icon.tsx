import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touch } from '../touch/Touch';
import type { TouchProps } from '../touch/types';
import { ChasingDots } from './ChasingDots';
import { IconPicture } from './IconPicture';
import type { IconPictureProps } from './types';

export type IconProps = IconPictureProps &
  Omit<TouchProps, 'style' | 'children'> & {
    containerStyle?: StyleProp<ViewStyle>;
    isLoading?: boolean;
  };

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
      <Touch
        accessibilityRole={pressableRole}
        aria-busy={isLoading}
        {...wrapper}
        style={[styles.button, containerStyle]}
      >
        {content}
      </Touch>
    );
  }
  const role = wrapper.accessibilityLabel ? 'image' : undefined;
  return (
    // iPhones name only what is marked. Android would take it out of the button that it belongs to.
    <View
      accessible={Platform.OS === 'ios' && role !== undefined}
      accessibilityRole={role}
      {...(wrapper as object)}
      style={containerStyle}
    >
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Round under a pointer. */
  button: { borderRadius: 22 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
