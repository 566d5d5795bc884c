/*
 * Lays out a teacher's details as labelled rows of `MInfoItemView`, which takes plain text as well
 * as elements such as the flag or the certificates. The rows for age and certificates drop out
 * when there is nothing to tell.
 */
import { StyleSheet, View } from 'react-native';

import type { ModeratorDetail } from '@/core/model/moderatorRecords';
import { $t } from '@/i18n';
import { Flag, I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { Certificates } from './Certificates';
import { MInfoItemView } from './MInfoItemView';

const FIRST_YEAR = 2024;

/** A teacher in a few lines. */
export function Facts({ teacher }: { teacher: ModeratorDetail }) {
  // An `age` of 0 counts as not told. The row is chosen with a ternary because `age && …` would
  // leave a bare 0 outside a text element, which React Native refuses.
  const { country, country_name, age, gender, hobbies, certificates, exp_jobs } = teacher;
  // Takes the first job as the list has it, without sorting. With a `start_time` of 2019 the row
  // tells 2019; with no jobs, or an empty or zero `start_time`, `||` falls back to 2024.
  const number = exp_jobs[0]?.start_time || FIRST_YEAR;
  return (
    <View style={styles.box}>
      <MInfoItemView
        label="modInfo.country"
        value={
          <View style={styles.country}>
            <I18Text text={country_name} style={styles.name} />
            <Flag country={country} size={18} />
          </View>
        }
      />
      {age ? <MInfoItemView label="modInfo.age" value={String(age)} /> : null}
      <MInfoItemView label="modInfo.gender" value={gender === 0 ? 'Male' : 'Female'} />
      <MInfoItemView label="modInfo.hobbies" value={hobbies} />
      {certificates.length > 0 && (
        <MInfoItemView label="modInfo.certificate" value={<Certificates urls={certificates.map(({ url }) => url)} />} />
      )}
      <MInfoItemView label="modInfo.experience" value={$t('modInfo.englishInstructorSince', { number })} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, borderRadius: 12, padding: SPACE.card, backgroundColor: COLOR.gray[100] },
  country: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
