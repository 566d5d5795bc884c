import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { useClosePage, useParams } from '@/shell/router';
import { CloseButton, I18Text, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { AvailableTeachers } from './AvailableTeachers';
import { FilterModModal, useFilterModRef } from './FilterModModal';
import { lessonOf } from './lesson';
import { ListModView } from './ListModView';

/** Who can teach a lesson, now or at a time that the learner books. */
export default function SelectModeratorScreen() {
  const params = useParams('SelectMod');
  const [lesson] = useState(() => lessonOf(params));
  const [teachers] = useState(() => new AvailableTeachers(api.topics, lesson));
  const filter = useFilterModRef();
  const close = useClosePage();
  useEffect(() => void teachers.refresh(), [teachers]);
  return (
    <Screen safeAreaEdges={['top']} backgroundColor={COLOR.background[500]}>
      <View style={styles.header}>
        <CloseButton onPress={close} />
        <I18Text
          tx="mod.selectMod"
          role="heading"
          aria-level={1}
          size="md"
          weight="medium"
          numberOfLines={1}
          style={styles.title}
        />
      </View>
      <ListModView lesson={lesson} teachers={teachers} onPressFilterMod={() => filter.current?.present()} />
      <FilterModModal ref={filter} onFetch={teachers.search} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: SPACE.page },
  title: { flex: 1 },
});
