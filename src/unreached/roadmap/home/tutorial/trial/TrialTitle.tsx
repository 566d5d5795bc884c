/*
 * Builds one heading out of two separately translated texts, one of them on a coloured marker, and
 * orders them by the current language.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

/**
 * One call yields both the text colour and the background, so the two stay matched.
 */
const MARKER = paint(COLOR.chartreuse);

/** "Free trial class", with "free" marked. English names it first, the other languages last. */
export function TrialTitle() {
  // The key ending in "end" holds the marked text, yet in English it stands before "start".
  const isMarkedFirst = useTranslation().language === 'en';
  const marked = (
    <View style={styles.marker}>
      <I18Text tx="common.free_trial_class.end" size="md" weight="bold" color={MARKER.color} />
    </View>
  );
  return (
    <View role="heading" aria-level={2} style={styles.title}>
      {isMarkedFirst && marked}
      <I18Text tx="common.free_trial_class.start" size="md" weight="bold" />
      {!isMarkedFirst && marked}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, minHeight: 28 },
  marker: { paddingHorizontal: 8, borderRadius: 8, backgroundColor: MARKER.backgroundColor },
});
