import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { EmbeddedPage, MessageView, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';

interface RatingPageProps extends Omit<ComponentProps<typeof EmbeddedPage>, 'label'> {
  wayBack: ReactNode;
}

/** The service's page about one rating of the learner's level. */
export function RatingPage({ wayBack, ...page }: RatingPageProps) {
  const { t } = useTranslation();
  return (
    <Screen safeAreaEdges={['top']} contentContainerStyle={styles.page}>
      <View style={styles.bar}>{wayBack}</View>
      {page.url === '' ? (
        <MessageView icon="tavoSorry" tx="error.default" />
      ) : (
        <EmbeddedPage {...page} label={t('common.action_detail')} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: SPACE.blocks },
  bar: { alignItems: 'flex-start', paddingTop: 12, paddingHorizontal: SPACE.page },
});
