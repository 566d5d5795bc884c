import { type ImageStyle, StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';

import { MainButton, type MainButtonProps } from '../button/MainButton';
import { Icon, type IconName } from '../icons';
import { iconSizes } from '../icons/sizes';
import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';

interface MessageViewProps {
  icon: IconName;
  tx?: TranslationKey;
  /** In place of `tx`. */
  text?: string;
  /** Says more, in smaller letters; or all, where it is long. */
  hint?: TranslationKey;
  /** The way on; one that only leads back is quiet. */
  action?: Pick<MainButtonProps, 'tx' | 'look' | 'onPress'>;
}

/** Icons of this size are made for buttons and rows. Here they stand on a disc, or they would look lost. */
const SMALL = 24;

const HEIGHT = 120;

/** One that is wider than high isn't made smaller for that. */
function pictureBox(icon: IconName): ImageStyle {
  const size = iconSizes[icon];
  const [width, height] = typeof size === 'object' ? size : [1, 1];
  return { width: (HEIGHT * width) / height, height: HEIGHT };
}

/** Fills a page or a list that has nothing else to show: what is the matter, and a way on. */
export const MessageView = ({ icon, tx, text, hint, action }: MessageViewProps) => (
  <View style={styles.page}>
    {iconSizes[icon] === SMALL ? (
      <Icon icon={icon} size={48} color={COLOR.primary[500]} containerStyle={styles.disc} />
    ) : (
      <Icon icon={icon} style={pictureBox(icon)} />
    )}
    {(tx ?? text) && (
      <I18Text tx={tx} text={text} role="heading" size="md" weight="medium" align="center" style={styles.text} />
    )}
    {hint && <I18Text tx={hint} align="center" color={COLOR.gray[700]} style={styles.text} />}
    {action && <MainButton {...action} style={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  disc: { padding: 24, borderRadius: 48, backgroundColor: COLOR.primary[100] },
  text: { maxWidth: 400 },
  button: { alignSelf: 'center' },
});
