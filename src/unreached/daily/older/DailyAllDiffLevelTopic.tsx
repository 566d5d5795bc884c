import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useFetchTopicLastest } from '@/core/queries/dailyQueries';
import { useAppLevel } from '@/core/store/accessors';
import { LoadingDailyListHashtagTopic } from '@/daily/tab/rows/LoadingDailyListHashtagTopic';
import { useTranslation } from '@/i18n';
import { I18Text, LongList, Screen } from '@/ui';
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';

import { cardsOf, type DailyRow } from './rowsOf';
import { levelsOf } from './topics/levelsOf';
import { TopicsSideBySide } from './topics/TopicsSideBySide';

type Row = DailyRow & { level?: number };

const LevelTitle = ({ level }: { level: number }) => (
  <I18Text text={useAppLevel(level)?.topic_name} role="heading" weight="medium" style={styles.title} />
);

const keyOf = ({ key }: Row) => key;
const draw = ({ item }: { item: Row }) =>
  item.level === undefined ? <TopicsSideBySide {...item} /> : <LevelTitle level={item.level} />;

/** Today's topics of all other levels, level by level. */
export default function DailyAllDiffLevelTopic() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { data, isPending } = useFetchTopicLastest();
  useLayoutEffect(() => navigation.setOptions({ title: t('common.diffLevelTopic') }), [navigation, t]);
  const others = data?.data?.difference_level ?? [];
  const rows = levelsOf(others).flatMap((level): Row[] => {
    const topics = others.filter((topic) => topic.level === level);
    return [{ key: `${level}`, type: 'level', level }, ...cardsOf(`${level}`, 'diffLevel', topics, NUM_OF_COLS)];
  });
  return (
    <Screen>
      <LongList
        data={rows}
        keyExtractor={keyOf}
        renderItem={draw}
        ListEmptyComponent={isPending ? LoadingDailyListHashtagTopic : undefined}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: SPACE.page, paddingVertical: 15 },
});
