/*
 * Shows a round badge with an icon above one centred message. It has no props and no state, so it
 * looks the same for every learner.
 */
import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { guideStyles } from '../guideStyles';

/** The learner has asked for a call. */
export const Step2ContactedView = () => (
  <View style={[guideStyles.card, styles.message]}>
    <View style={styles.badge}>
      <Icon icon="callme" size={28} />
    </View>
    <I18Text tx="common.tavo_contact_in_24" weight="medium" align="center" />
  </View>
);

/**
 * The radius of 28 is half of 56, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  message: { alignItems: 'center' },
  badge: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLOR.blue,
  },
});
