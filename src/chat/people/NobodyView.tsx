/*
 * Draws an icon, a heading and, if given, a note and a button, centred in the space that the
 * parent has to spare.
 */
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, MainButton } from '@/ui';
import type { MainButtonProps } from '@/ui/button/MainButton';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/**
 * The type doesn't demand a heading, so a caller has to give `tx` or `text`. `EmptyFriendView`
 * gives `text`, since its sentence may contain the name searched for and is translated beforehand.
 */
interface NobodyViewProps {
  tx?: TranslationKey;
  /** In place of `tx`. */
  text?: string;
  noteTx?: TranslationKey;
  /** Where the learner could meet somebody. */
  action?: Pick<MainButtonProps, 'tx' | 'onPress'>;
}

/** In place of people. Others may follow below. */
export const NobodyView = ({ tx, text, noteTx, action }: NobodyViewProps) => (
  <View style={styles.view}>
    <Icon icon="multiuser" size={64} />
    <View style={styles.texts}>
      <I18Text tx={tx} text={text} role="heading" size="md" weight="medium" align="center" />
      {noteTx && <I18Text tx={noteTx} color={COLOR.gray[700]} align="center" />}
    </View>
    {action && <MainButton {...action} look="quiet" style={styles.button} />}
  </View>
);

/**
 * `flexGrow` takes up free height where there is some, and the padding keeps a distance where rows
 * follow.
 */
const styles = StyleSheet.create({
  view: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.blocks,
    paddingHorizontal: SPACE.dialog,
    paddingVertical: 40,
  },
  texts: { gap: 4, maxWidth: 400 },
  button: { alignSelf: 'center' },
});
