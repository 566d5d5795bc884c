import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { useCached } from '@/core/queries/useCached';
import { useUserInfo } from '@/core/store/accessors';
import { BulletText, Header, I18Text, Icon, Screen } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR } from '@/ui/theme';

import { ReferalCode } from './ReferalCode';
import { ReferalSkeleton } from './ReferalSkeleton';
import { referralPolicy } from './referralPolicy';

const fetchItems = () => api.configurations.configurations().then(expectSuccess);

/** Invites friends by the learner's code. */
export default function ReferalScreen() {
  const isZoomed = useIsZoomed();
  const user = useUserInfo();
  const { data, isPending } = useCached({ queryKey: ['Referral_Policy'], queryFn: fetchItems });
  return (
    <View style={styles.frame}>
      <Header style={styles.band} />
      <Screen preset="scroll" safeAreaEdges={['bottom']}>
        <View style={styles.band}>
          <View style={styles.intro}>
            <I18Text
              tx="profile.referral_invite"
              role="heading"
              aria-level={1}
              size="xl"
              weight="bold"
              style={styles.title}
            />
            {!isZoomed && <Icon icon="tavointroduce" size={120} />}
          </View>
        </View>
        <View style={styles.page}>
          <I18Text tx="profile.referral_invite_message_title" style={styles.message} />
          {isPending ? (
            <ReferalSkeleton />
          ) : (
            referralPolicy(data?.data ?? [], user?.country).map(({ content, description }, at) => (
              <BulletText key={at} text={content} weight="bold">
                <I18Text text={description} color={COLOR.gray[700]} />
              </BulletText>
            ))
          )}
          <ReferalCode code={user?.referral_code ?? ''} />
        </View>
      </Screen>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  band: { backgroundColor: COLOR.primary[100] },
  intro: { ...paddedColumn, flexDirection: 'row', alignItems: 'center', gap: 16, paddingBottom: 16 },
  title: { flex: 1 },
  page: { ...paddedColumn, gap: SPACE.blocks, paddingTop: 16, paddingBottom: 32 },
  message: { lineHeight: 22 },
});
