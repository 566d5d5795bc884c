import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isOwnPage } from '@/core/session/ownPages';
import { useTranslation } from '@/i18n';
import { WebView } from '@/platform/webView';
import { Screen } from '@/ui';

interface RatingPageProps {
  url?: string;
  wayBack: ReactNode;
}

/** The service's page about one rating of the learner's level. */
export function RatingPage({ url, wayBack }: RatingPageProps) {
  const { t } = useTranslation();
  return (
    <Screen safeAreaEdges={['top']} contentContainerStyle={styles.page}>
      <View style={styles.bar}>{wayBack}</View>
      {url ? <WebView url={url} isOwnPage={isOwnPage(url)} label={t('common.action_detail')} /> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16 },
  bar: { alignItems: 'flex-start', paddingTop: 12, paddingHorizontal: 16 },
});
