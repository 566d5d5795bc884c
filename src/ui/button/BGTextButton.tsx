import type { ReactNode } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import type { IconName } from '../icons';
import { IconPicture } from '../icons/IconPicture';
import { I18Text, type I18TextProps } from '../text/I18Text';
import { $styles, COLOR } from '../theme';
import { ButtonSpinner } from './ButtonSpinner';

type ColorStyle = 'primary' | 'yellow' | 'gray';

const COLOR_STYLE_OF: Partial<Record<IconName, ColorStyle>> = {
  buttonPrimary: 'primary',
  buttonYellow: 'yellow',
  buttonGray: 'gray',
};

export interface BGTextButtonProps extends Pick<I18TextProps, 'tx' | 'text' | 'size' | 'weight' | 'preset'> {
  onPress?: () => void;
  disabled?: boolean;
  activeOpacity?: number;
  /** Only the look: pass `disabled` too where a second press must not count. */
  isLoading?: boolean;
  textColor?: string;
  backgroundStyle?: ColorStyle;
  /** The background picture; the three button pictures choose the colours too. */
  bgIcon?: IconName;
  useImageBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  useShadow?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
  children?: ReactNode;
}

/** A pill with a highlight over its colour, or over a picture. */
export function BGTextButton({
  onPress,
  disabled = false,
  activeOpacity = 1,
  isLoading = false,
  textColor,
  backgroundStyle,
  bgIcon,
  useImageBackground = false,
  style,
  containerStyle,
  useShadow = false,
  onLayout,
  testID,
  children,
  ...label
}: BGTextButtonProps) {
  const colorStyle = (bgIcon && COLOR_STYLE_OF[bgIcon]) ?? backgroundStyle;
  const picture = useImageBackground ? bgIcon : 'ovalbtn';
  return (
    <View style={[styles.row, useShadow && [$styles.shadow, styles.round], containerStyle]} onLayout={onLayout}>
      {children}
      <TouchableOpacity
        role="button"
        onPress={onPress}
        disabled={disabled}
        aria-busy={isLoading}
        activeOpacity={activeOpacity}
        testID={testID}
        style={containerStyle}
      >
        <View style={[styles.face, style, colorStyle && styles.pill, colorStyle && colorStyles[colorStyle]]}>
          {picture && <IconPicture icon={picture} resizeMode="stretch" style={styles.picture} />}
          <I18Text {...label} color={textColor} style={isLoading && styles.hidden} />
        </View>
        {isLoading && <ButtonSpinner color={textColor} size={24} />}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  round: { borderRadius: 1000 },
  face: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 6 },
  pill: { borderRadius: 1000, borderWidth: 1.5, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  hidden: { opacity: 0 },
});

const colorStyles = StyleSheet.create({
  primary: { backgroundColor: COLOR.primary[500], borderColor: '#953F00' },
  yellow: { backgroundColor: '#FFB700', borderColor: '#B48100' },
  gray: { backgroundColor: '#A0AEC0', borderColor: '#718096' },
});
