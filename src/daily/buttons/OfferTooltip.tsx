/*
 * Draws a dark bubble with the text for one tooltip and an arrow at its foot. Only the one about
 * upgrading also has a button, which opens the plans.
 */
import { StyleSheet, View } from 'react-native';

import { TopicButtonTooltip } from '@/core/model/enums';
import { showPlans } from '@/shell/router/showPlans';
import { I18Text, PillButton } from '@/ui';
import { COLOR } from '@/ui/theme';

/** Says above a button what stands in its way. */
export function OfferTooltip({ tooltip }: { tooltip: TopicButtonTooltip }) {
  const isUpgrade = tooltip === TopicButtonTooltip.UPGRADE_COURSE;
  return (
    <View style={styles.box}>
      <I18Text tx={`tooltip.${tooltip}`} size="xs" color={COLOR.white} align={isUpgrade ? undefined : 'center'} />
      {isUpgrade && <PillButton label="Upgrade" look="filled" onPress={showPlans} style={styles.upgrade} />}
      <View style={styles.arrow} />
    </View>
  );
}

/**
 * The arrow is a square of 12 turned by 45 degrees. Its middle lies 1 above the box's lower edge,
 * so a tip of about 7 shows below, and the rest merges with the box's own colour.
 */
const styles = StyleSheet.create({
  box: { gap: 8, borderRadius: 12, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: COLOR.dark },
  upgrade: { alignSelf: 'flex-end' },
  arrow: {
    position: 'absolute',
    bottom: -5,
    alignSelf: 'center',
    width: 12,
    height: 12,
    borderRadius: 2,
    backgroundColor: COLOR.dark,
    transform: [{ rotate: '45deg' }],
  },
});
