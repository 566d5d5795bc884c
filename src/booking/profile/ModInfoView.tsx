import { StyleSheet, View } from 'react-native';

import type { ModeratorDetail, ModeratorSummary } from '@/core/model/moderatorRecords';
import { useModStatsById } from '@/core/store/accessors';
import { RelationActions } from '@/core/store/relationSlice';
import { useAppDispatch } from '@/core/store/store';
import { $t } from '@/i18n';
import { Avatar, Flag, I18Text, Icon, KeyboardScrollView } from '@/ui';
import { COLOR } from '@/ui/theme';

import { MModRelationStatsView } from '../relation/MModRelationStatsView';
import { Certificates } from './Certificates';
import { Introduction } from './Introduction';
import { MInfoItemView } from './MInfoItemView';
import { useModDetail } from './useModDetail';

const FIRST_YEAR = 2024;

function Facts({ teacher }: { teacher: ModeratorDetail }) {
  const { country, country_name, age, gender, hobbies, certificates, exp_jobs } = teacher;
  const number = exp_jobs[0]?.start_time || FIRST_YEAR;
  return (
    <View style={styles.facts}>
      <MInfoItemView
        label="modInfo.country"
        value={
          <View style={styles.line}>
            <I18Text text={country_name} />
            <Flag country={country} size={18} />
          </View>
        }
      />
      {age ? <MInfoItemView label="modInfo.age" value={String(age)} /> : null}
      <MInfoItemView label="modInfo.gender" value={gender === 0 ? 'Male' : 'Female'} />
      <MInfoItemView label="modInfo.hobbies" value={hobbies} />
      {certificates.length > 0 && (
        <MInfoItemView
          label="modInfo.certificate"
          value={<Certificates urls={certificates.map(({ url }) => url)} />}
        />
      )}
      <MInfoItemView label="modInfo.experience" value={$t('modInfo.englishInstructorSince', { number })} />
    </View>
  );
}

/** The body of a teacher's profile. Until the service has told more, it shows what its opener knew. */
export function ModInfoView({ mod }: { mod: ModeratorSummary }) {
  const dispatch = useAppDispatch();
  const detail = useModDetail(mod.id);
  const stats = useModStatsById(mod.id);
  const shown = detail ? { ...mod, ...detail, status: mod.status } : mod;
  return (
    <KeyboardScrollView style={styles.scroller} contentContainerStyle={styles.content}>
      <View style={styles.summary}>
        <View style={styles.texts}>
          <I18Text text={shown.name} role="heading" size="lg" weight="medium" />
          <View style={styles.line}>
            <Icon icon="verified" size={12} />
            <I18Text text="Teacher" size="xs" />
          </View>
          <View style={styles.line}>
            <Icon icon="starfull" size={16} />
            {detail && <I18Text text={`${detail.rating_score.toFixed(1)} (${detail.vote_count})`} size="xs" />}
          </View>
          <MModRelationStatsView
            stats={stats}
            mod={shown}
            onUpdate={(favorite_status) => dispatch(RelationActions.updateModStats({ ...stats, favorite_status }))}
          />
        </View>
        <Avatar uri={shown.avatar} size={106} />
      </View>
      {detail && <Facts teacher={detail} />}
      {detail && <Introduction teacher={detail} />}
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flex: 1 },
  content: { gap: 12, padding: 16, paddingBottom: 60 },
  summary: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 18 },
  facts: { gap: 12, borderRadius: 12, padding: 16, backgroundColor: COLOR.gray[100] },
});
