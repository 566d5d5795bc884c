import { StyleSheet } from 'react-native';

import { openBrowserTab } from '@/platform/links';
import { I18Text, Image, Touch } from '@/ui';

const MOMO = '#ae1973';

/** Opens the payment in the learner's wallet. */
export const MomoButton = ({ icon, address }: { icon: string; address: string }) => (
  <Touch role="button" onPress={() => void openBrowserTab(address)} style={styles.button}>
    {icon !== '' && <Image source={icon} resizeMode="contain" style={styles.sign} />}
    <I18Text text="Open MoMo wallet" weight="medium" color={MOMO} style={styles.text} />
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderWidth: 1,
    borderColor: MOMO,
    borderRadius: 25,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  sign: { width: 30, height: 30 },
  text: { flexShrink: 1 },
});
