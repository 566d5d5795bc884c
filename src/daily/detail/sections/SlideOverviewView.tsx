import { StyleSheet, View } from 'react-native';

import type { TopicDetail } from '@/core/model/topicRecords';
import { useTranslation } from '@/i18n';
import { Image, LongList, useImageViewer } from '@/ui';
import { COLOR } from '@/ui/theme';

import { DetailSection } from './DetailSection';

type Slide = TopicDetail['user_slide']['contents'][number];

const Gap = () => <View style={styles.gap} />;

/** The pages that are shown in the lesson, small in a row; a press shows them large. */
export function SlideOverviewView({ items }: { items: readonly Slide[] }) {
  const { t } = useTranslation();
  const label = t('topic.lessionContent');
  const { open, viewer } = useImageViewer(
    items.map(({ src }) => src),
    label,
  );
  if (items.length === 0) return null;
  return (
    <DetailSection tx="topic.lessionContent">
      <LongList
        horizontal
        style={styles.row}
        contentContainerStyle={styles.slides}
        data={items}
        keyExtractor={(_, index) => String(index)}
        ItemSeparatorComponent={Gap}
        renderItem={({ item, index }) => (
          <Image
            source={item.src}
            resizeMode="contain"
            style={styles.slide}
            accessibilityLabel={`${label} ${index + 1}`}
            onPress={() => open(index)}
          />
        )}
      />
      {viewer}
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  /** From edge to edge of the page. */
  row: { marginHorizontal: -24 },
  slides: { paddingHorizontal: 24 },
  gap: { width: 12 },
  slide: { height: 220, aspectRatio: 4 / 3, borderRadius: 16, backgroundColor: COLOR.gray[100] },
});
