/*
 * Draws a bar with a button that opens the support, and a line of explanation above it. In a
 * zoomed window the explanation is left out and the button stays.
 */
import { StyleSheet, View } from 'react-native';

import { openSupport } from '@/shell/support';
import { ActivityButton, I18Text } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR, INK } from '@/ui/theme';

/** Help with a payment, in reach wherever the page stands. */
export const SupportBar = () => (
  <View style={styles.bar}>
    {!useIsZoomed() && (
      <I18Text tx="profile.purchasehistory.chat_with_tavo_desc" size="xs" align="center" color={COLOR.gray[700]} />
    )}
    <ActivityButton
      tx="profile.purchasehistory.chat_with_tavo"
      icon="supportdetail"
      tintsIcon
      iconSize={24}
      gap={8}
      weight="medium"
      backgroundColor={COLOR.bluer[100]}
      color={INK.link}
      onPress={() => openSupport()}
      style={styles.button}
    />
  </View>
);

/**
 * `paddedColumn` is spread first, so the gap and the vertical padding given here win over its own.
 * The radius of 25 rounds the ends fully at the least height of 50.
 */
const styles = StyleSheet.create({
  bar: { ...paddedColumn, gap: 8, paddingVertical: 12 },
  button: { alignSelf: 'center', width: '100%', maxWidth: 400, minHeight: 50, borderRadius: 25 },
});
