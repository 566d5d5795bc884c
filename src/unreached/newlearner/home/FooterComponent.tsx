/*
 * Closes the home with a large line on the other topics and a picture below it.
 */
import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, paint } from '@/ui/theme';

/** What waits after the first lesson. */
export const FooterComponent = () => (
  <View style={styles.footer}>
    <View style={styles.line}>
      <I18Text text="We have" size={44} weight="medium" />
      <I18Text text="10,000+" size={44} weight="medium" style={styles.tag} />
    </View>
    <I18Text
      text="other topics waiting for you to explore after you finish the trial lesson."
      size={44}
      weight="medium"
      style={styles.text}
    />
    <Icon icon="footerglobal" resizeMode="repeat" style={styles.picture} />
  </View>
);

/**
 * The line wraps, so the tag moves below the words where both do not fit. Its overflow is hidden
 * to clip the painted ground to the round corners. The footer has no side padding of its own: each
 * text brings it, and the picture reaches both edges.
 */
const styles = StyleSheet.create({
  footer: { gap: 8, paddingTop: 16 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.page },
  tag: { ...paint(COLOR.primary[500]), borderRadius: 12, paddingHorizontal: 12, overflow: 'hidden' },
  text: { paddingHorizontal: SPACE.page },
  picture: { width: '100%' },
});
