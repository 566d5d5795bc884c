import { StyleSheet, View } from 'react-native';

import { ModInfoModal, useModInfoRef } from '@/booking';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { CardRow, SuggestedTeacher } from '@/daily';
import { COLOR } from '@/ui/theme';

const SIZE = { width: 124, height: 132 };

const keyOf = ({ moderator_id }: ModeratorSuggestion) => String(moderator_id);

/** The teachers whom learners rate highest. */
export function TopTeacherCard({ teachers }: { teachers: readonly ModeratorSuggestion[] }) {
  const info = useModInfoRef();
  const teacher = ({ item }: { item: ModeratorSuggestion }) => (
    <SuggestedTeacher mod={item} onOpen={() => info.current?.onShow(item.moderator_info)} />
  );
  return (
    <View style={styles.card}>
      <CardRow
        title={{ text: 'Top teachers', size: 24 }}
        size={SIZE}
        data={teachers}
        keyExtractor={keyOf}
        renderItem={teacher}
      />
      <ModInfoModal ref={info} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 16, backgroundColor: COLOR.white },
});
