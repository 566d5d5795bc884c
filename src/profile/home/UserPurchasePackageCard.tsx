import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TutorialFlow, UserLevel } from '@/core/model/enums';
import { useUserInfo } from '@/core/store/accessors';
import { useAppSelector } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { wayToPlans } from '@/shell/router/wayToPlans';
import { Collapse, Divider, I18Text, Icon, ProfileButton, Touch } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR, INK, paint } from '@/ui/theme';

import { Card } from '../rows/Card';
import { menuRow } from '../rows/menuRow';
import { PackageAvailable } from './PackageAvailable';

/** The sessions that the learner owns, and how to get more. */
export function UserPurchasePackageCard() {
  const { t } = useTranslation();
  const user = useUserInfo();
  const stats = useAppSelector(({ USER }) => USER.packageStats);
  const [isOpen, setOpen] = useState(false);
  const isZoomed = useIsZoomed();
  /** Before a first lesson has told the level, the page that also explains what a course offers. */
  const isUnplaced = user?.tutorial_flow === TutorialFlow.MAIN_GLOBAL && user.level === UserLevel.TEST;
  const sessions = (teachers: string, count: number | '' = '') => (
    <I18Text text={`${teachers}: ${count} ${t('profile.base_session')}`} size="xs" color={INK.gray} />
  );
  return (
    <Card>
      {stats?.remaining_session_count === 0 && (
        <View style={styles.warning}>
          <Icon icon="iconcycle" color={styles.warning.color} />
          <I18Text
            tx="profile.session_all_out"
            size="xs"
            weight="medium"
            color={styles.warning.color}
            style={styles.warningText}
          />
        </View>
      )}
      <View style={[styles.counts, isZoomed && styles.stacked]}>
        <View style={styles.count}>
          <I18Text tx="profile.session_purchased_title" size="xs" />
          <I18Text text={String(stats?.total_session_count ?? '')} size="xl" weight="bold" style={styles.number} />
        </View>
        <View style={styles.count}>
          <I18Text tx="profile.session_available_title" size="xs" />
          <I18Text text={String(stats?.remaining_session_count ?? '')} size="xl" weight="bold" style={styles.number} />
          {sessions('Philippines', stats?.talking_non_native_remaining_session_count)}
          {(stats?.talking_native_remaining_session_count ?? 0) > 0 &&
            sessions('Native', stats?.talking_native_remaining_session_count)}
        </View>
      </View>
      <View style={styles.buy}>
        <ProfileButton
          title={t('profile.item_purchased_title')}
          backgroundColor={COLOR.primary[500]}
          alignSelf="center"
          weight="medium"
          onPress={() => $router.navigate(...(isUnplaced ? (['Payment'] as const) : wayToPlans(user)))}
        />
      </View>
      <Divider />
      <Touch role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={[menuRow, styles.more]}>
        <I18Text tx="profile.action_view_detail" style={styles.details} />
        <Icon icon={isOpen ? 'arrowdown' : 'arrowRight'} size={20} color={INK.gray} />
      </Touch>
      <Collapse isOpen={isOpen}>
        <PackageAvailable />
      </Collapse>
    </Card>
  );
}

const styles = StyleSheet.create({
  warning: {
    ...paint(COLOR.red[100]),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 12,
    marginTop: 16,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  warningText: { flex: 1 },
  /** As wide as a menu's row: on narrow phones the lines just fit. */
  counts: { flexDirection: 'row', gap: 12, marginEnd: -8, paddingTop: 16 },
  stacked: { flexDirection: 'column' },
  count: { flex: 1, gap: 2 },
  number: { minHeight: 30 },
  /** The button brings room of its own, more than a card needs between its parts. */
  buy: { marginVertical: -6 },
  more: { minHeight: 44, paddingVertical: 8 },
  details: { flex: 1 },
});
