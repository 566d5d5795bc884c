import type { ReactNode } from 'react';
import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { isRTL, type TranslationKey, type TranslationOptions, useTranslation } from '@/i18n';

import { COLOR, type TextWeight, weightStyle } from '../theme';
import { keepThaiWords } from './keepThaiWords';

export type { TextWeight };

/** Font sizes in points, each one below its round value. */
export const $sizeStyles = {
  xxl: { fontSize: 35 },
  custom28: { fontSize: 27 },
  xl: { fontSize: 23 },
  lg: { fontSize: 19 },
  md: { fontSize: 17 },
  sm: { fontSize: 15 },
  xs: { fontSize: 13 },
  xxs: { fontSize: 11 },
} as const satisfies Record<string, TextStyle>;

export type TextSize = keyof typeof $sizeStyles | number;

const presets = {
  default: ['sm', 'normal'],
  bold: ['sm', 'bold'],
  heading: ['xxl', 'bold'],
  subheading: ['lg', 'medium'],
  formLabel: ['sm', 'medium'],
  formHelper: ['sm', 'normal'],
} as const satisfies Record<string, [keyof typeof $sizeStyles, TextWeight]>;

const sizeStyle = (size: TextSize): TextStyle =>
  typeof size === 'number' ? { fontSize: size - 1 } : $sizeStyles[size];

export interface I18TextProps extends TextProps {
  tx?: TranslationKey | '';
  txOptions?: TranslationOptions;
  text?: string;
  children?: ReactNode;
  preset?: keyof typeof presets;
  weight?: TextWeight;
  size?: TextSize;
  align?: TextStyle['textAlign'];
  centerVertical?: boolean;
  color?: string;
}

const START = '\u2068';
const END = '\u2069';

/** Where lines run from right to left, an English sentence marked as a whole keeps its full stop at its end. */
const asWhole = (content: ReactNode): ReactNode =>
  typeof content === 'string' ? (
    content.replace(/.+/g, START + '$&' + END)
  ) : (
    <>
      {START}
      {content}
      {END}
    </>
  );

/**
 * Every text of the app: a translation that follows the language, or a literal text. A heading is one within its page;
 * the page's own has the level 1, what belongs to a part of it the level 3.
 */
export function I18Text({
  tx,
  txOptions,
  text,
  children,
  preset: look = 'default',
  weight,
  size,
  align,
  centerVertical,
  color,
  style,
  role,
  ...rest
}: I18TextProps) {
  const { t } = useTranslation();
  const [usualSize, usualWeight] = presets[look];
  const given = tx ? t(tx, txOptions) : tx === undefined ? (text ?? children) : null;
  const content = typeof given === 'string' ? keepThaiWords(given) : given;
  // Browsers cut a line where the page's lines end: from right to left, a long English name would lose its beginning.
  const endsByItself = Platform.OS === 'web' && rest.numberOfLines !== undefined;
  const layers = [
    styles.text,
    isRTL && (endsByItself ? styles.cut : styles.rtl),
    weightStyle(weight ?? usualWeight, content),
    sizeStyle(size ?? usualSize),
    align && { textAlign: align },
    align === 'center' && styles.balanced,
    centerVertical && styles.centerVertical,
    style,
    color ? { color } : undefined,
  ];
  return (
    <Text allowFontScaling={false} role={role} aria-level={role === 'heading' ? 2 : undefined} {...rest} style={layers}>
      {isRTL && !endsByItself ? asWhole(content) : content}
    </Text>
  );
}

const styles = StyleSheet.create({
  /** A name without a space breaks where its parent ends. In a browser no short word is left alone in the last line. */
  text: { maxWidth: '100%', color: COLOR.gray[900], textWrapStyle: 'pretty' } as TextStyle,
  rtl: { writingDirection: 'rtl' },
  /** Runs as its own letters do. */
  cut: { writingDirection: 'rtl', unicodeBidi: 'plaintext', textAlign: 'right' } as TextStyle,
  /** Lines of one length. Not "textWrap": that would break what is to stay in one line. */
  balanced: { textWrapStyle: 'balance' } as TextStyle,
  centerVertical: { textAlignVertical: 'center' },
});
