/*
 * Draws a button across the full width that opens support. The arrow function keeps the press
 * event from reaching `openSupport` as an argument.
 */
import { StyleSheet } from 'react-native';

import { openSupport } from '@/shell/support';
import { ActivityButton } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/** Help with a purchase. */
export const SupportButton = () => (
  <ActivityButton
    tx="profile.purchasehistory.chat_with_tavo"
    icon="supportdetail"
    tintsIcon
    iconSize={24}
    gap={8}
    weight="medium"
    color={INK.link}
    backgroundColor={COLOR.bluer[100]}
    onPress={() => openSupport()}
    style={styles.button}
  />
);

/**
 * Half the minimum height as radius, 50 / 2 = 25, rounds the ends.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', minHeight: 50, borderRadius: 25 },
});
