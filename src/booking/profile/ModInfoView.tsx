/*
 * Draws a profile from two sources: the summary that the opener handed over, which is there at
 * once, and the detail that `useModProfile` asks for. The upper part shows both merged, while the
 * facts and the introduction need the detail. Two placeholders end independently, one when the
 * relation is settled and one when the detail is, so a slow answer holds back only its own part.
 */
import { StyleSheet, View } from 'react-native';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { Avatar, I18Text, Icon, KeyboardScrollView, ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { MModRelationStatsView } from '../relation/MModRelationStatsView';
import { Facts } from './Facts';
import { Introduction } from './Introduction';
import { useModProfile } from './useModProfile';

/** The body of a teacher's profile. Until the service has told more, it shows what its opener knew. */
export function ModInfoView({ mod }: { mod: ModeratorSummary }) {
  const { id, status } = mod;
  const { detail, isRelationKnown } = useModProfile(id);
  // The order matters: the detail replaces what the opener knew, then `id` and `status` of the
  // opener are set again on top. With an empty name in `mod` and 'Ann' in the detail, 'Ann' is
  // shown. Spreading an undefined or null detail adds nothing.
  const shown = { ...mod, ...detail, id, status };
  // Only an undefined `detail` keeps the lower placeholder going. With null it ends and nothing is
  // drawn there, so a profile that can't be had doesn't shimmer for ever.
  return (
    <KeyboardScrollView style={styles.scroller} contentContainerStyle={styles.content}>
      <View style={styles.summary}>
        <View style={styles.texts}>
          <I18Text text={shown.name} role="heading" size="lg" weight="medium" />
          <View style={styles.line}>
            <Icon icon="verified" size={12} />
            <I18Text text="Teacher" size="xs" />
          </View>
          {shown.rating_score > 0 && (
            <View style={styles.line}>
              <Icon icon="starfull" size={16} />
              <I18Text text={`${Number(shown.rating_score).toFixed(1)} (${shown.vote_count})`} size="xs" />
            </View>
          )}
          <ShimmerPlaceholder loading={!isRelationKnown} shimmerStyle={styles.relation}>
            <MModRelationStatsView mod={shown} />
          </ShimmerPlaceholder>
        </View>
        <Avatar uri={shown.avatar} size={106} />
      </View>
      <ShimmerPlaceholder loading={detail === undefined} shimmerStyle={styles.facts}>
        {detail && (
          <>
            <Facts teacher={detail} />
            <Introduction teacher={detail} />
          </>
        )}
      </ShimmerPlaceholder>
    </KeyboardScrollView>
  );
}

/**
 * Texts, gap and picture need 150 + 12 + 106 = 268. In less width the row wraps, and
 * `wrap-reverse` puts the picture above the texts although it comes after them.
 */
const styles = StyleSheet.create({
  scroller: { flex: 1 },
  content: { gap: 12, padding: SPACE.page, paddingBottom: 60 },
  summary: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: 12 },
  texts: { flex: 1, minWidth: 150, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 18 },
  /** Where the buttons will stand. */
  relation: { width: 180, height: 36, margin: 0, marginTop: 28, borderRadius: 18 },
  facts: { height: 260, margin: 0, borderRadius: 12 },
});
