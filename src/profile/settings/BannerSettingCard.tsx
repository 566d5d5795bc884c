import { StyleSheet, View } from 'react-native';

import { useFetchListBanner } from '@/core/queries/dailyQueries';
import { openLink } from '@/platform/links';
import { I18Text, Icon, PillButton, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';

import { Card } from '../rows/Card';

/** Leads to the place where learners meet outside the app. */
export function BannerSettingCard() {
  const { data } = useFetchListBanner();
  const isZoomed = useIsZoomed();
  const join = async () => {
    const community = data?.data.find(({ key }) => key === 'Link Fanpage');
    if (community && !(await openLink(community.android_url ?? ''))) await openLink(community.url);
  };
  const press = () => void join();
  return (
    <Card style={styles.card}>
      <Touch role="group" onPress={press} style={styles.row}>
        <View style={styles.texts}>
          <I18Text tx="profile.setting.join_community" weight="medium" />
          <PillButton tx="profile.setting.join_now" look="filled" onPress={press} />
        </View>
        {!isZoomed && <Icon icon="tavogroup" />}
      </Touch>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: SPACE.card, borderRadius: 16 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 12 },
});
