import { StyleSheet, View } from 'react-native';

import type { LearningObjective } from '@/core/model/roadmapRecords';
import { useTranslation } from '@/i18n';
import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { sessionsOf } from './sessionsOf';

const [OPEN, REACHED] = [1, 2];

function Objective({ content, status }: LearningObjective) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={[styles.marker, status === OPEN && styles.open]}>
        {status === REACHED && <Icon icon="icaccept" size={20} accessibilityLabel={t('book.studied')} />}
      </View>
      <I18Text text={content} weight="medium" style={styles.content} />
    </View>
  );
}

/** Objectives by the lessons that teach them. */
export const TargetList = ({ data }: { data: readonly LearningObjective[] }) => (
  <View style={styles.list}>
    {sessionsOf(data).map(({ index, objectives }) => (
      <View key={index} style={styles.session}>
        <I18Text
          tx="common.lesson_number"
          txOptions={{ num: index + 1 }}
          role="heading"
          aria-level={2}
          size="md"
          weight="medium"
        />
        {objectives.map((objective, place) => (
          <Objective key={place} {...objective} />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 24 },
  session: { gap: 12 },
  row: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 16, backgroundColor: COLOR.white },
  marker: { width: 20, height: 20, borderRadius: 10 },
  open: { borderWidth: 2, borderColor: COLOR.gray[400] },
  content: { flex: 1 },
});
