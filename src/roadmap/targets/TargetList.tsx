import { type ReactElement, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LearningObjective } from '@/core/model/roadmapRecords';
import { useTranslation } from '@/i18n';
import { I18Text, Icon, LongList } from '@/ui';
import { column } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { sessionsOf } from './sessionsOf';

const [OPEN, REACHED] = [1, 2];

interface ObjectiveRow extends LearningObjective {
  /** Stands above the first objective of a lesson. */
  isFirst: boolean;
}

function Objective({ content, status, topic_index, isFirst }: ObjectiveRow) {
  const { t } = useTranslation();
  return (
    <View style={styles.place}>
      {isFirst && (
        <I18Text
          tx="common.lesson_number"
          txOptions={{ num: topic_index + 1 }}
          role="heading"
          size="md"
          weight="medium"
          style={styles.session}
        />
      )}
      <View style={styles.row}>
        <View style={[styles.marker, status === OPEN && styles.open]}>
          {status === REACHED && <Icon icon="icaccept" size={20} accessibilityLabel={t('book.studied')} />}
        </View>
        <I18Text text={content} weight="medium" style={styles.content} />
      </View>
    </View>
  );
}

interface TargetListProps {
  data: readonly LearningObjective[];
  header?: ReactElement;
}

/** Objectives by the lessons that teach them. */
export function TargetList({ data, header }: TargetListProps) {
  const rows = useMemo(
    () => sessionsOf(data).flatMap((own) => own.map((objective, at) => ({ ...objective, isFirst: at === 0 }))),
    [data],
  );
  return (
    <LongList
      data={rows}
      keyExtractor={(_, at) => `${at}`}
      renderItem={({ item }) => <Objective {...item} />}
      ListHeaderComponent={header}
      showsVerticalScrollIndicator={false}
      hasPlainRows
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: SPACE.page, paddingBottom: 16 },
  place: { ...column, paddingBottom: 12 },
  session: { paddingTop: 12, paddingBottom: 12 },
  row: { flexDirection: 'row', gap: 12, padding: SPACE.card, borderRadius: 16, backgroundColor: COLOR.white },
  marker: { width: 20, height: 20, borderRadius: 10 },
  open: { borderWidth: 2, borderColor: COLOR.gray[400] },
  content: { flex: 1 },
});
