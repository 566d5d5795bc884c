/*
 * Shows a strip of hashtags of which one can be chosen, like radio buttons. The choice belongs to
 * the parent: a press reports the hashtag through onChoose, and the chip turns blue only when it
 * comes back as chosen. The strip itself only scrolls the pressed chip into the middle.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Hashtag } from '@/core/model/topicRecords';
import { RowTitle } from '@/daily';
import { useTranslation } from '@/i18n';
import { I18Text, LongList, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import type { LongListRef } from '@/ui/list';
import { COLOR, INK, paint } from '@/ui/theme';

interface HastagWaitingCardProps {
  hashtags: readonly Hashtag[];
  /**
   * Undefined as long as nothing is chosen, and then no chip is marked.
   */
  chosen?: Hashtag;
  onChoose: (hashtag: Hashtag) => void;
}

const keyOf = ({ id }: Hashtag) => String(id);

/** What else one can talk about. The topics of the chosen hashtag follow below. */
export function HastagWaitingCard({ hashtags, chosen, onChoose }: HastagWaitingCardProps) {
  const { t } = useTranslation();
  const list = useRef<LongListRef>(null);
  const chip = ({ item: hashtag, index }: { item: Hashtag; index: number }) => {
    // Compared by code and not by object, so the mark stays when the same hashtags arrive again as
    // new objects.
    const isChosen = hashtag.code === chosen?.code;
    const choose = () => {
      onChoose(hashtag);
      // A viewPosition of 0.5 means the middle, which brings the neighbours on both sides into
      // view for the next pick.
      list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 });
    };
    return (
      <Touch role="radio" aria-checked={isChosen} onPress={choose} style={[styles.chip, isChosen && styles.chosen]}>
        <I18Text text={`#${hashtag.code}`} size="md" color={isChosen ? COLOR.white : undefined} />
        <I18Text
          text={`${hashtag.topic_count} ${t('home.learnByTopic')}`}
          size="xs"
          color={isChosen ? COLOR.white : INK.gray}
        />
      </Touch>
    );
  };
  // The list gets chosen as extraData, because hashtags stay the same when the choice changes and
  // the chips would keep their old colours.
  return (
    <View role="radiogroup" style={styles.card}>
      <RowTitle text="10,000+ other interesting topics" size={24} />
      <LongList
        ref={list}
        horizontal
        data={hashtags}
        extraData={chosen}
        keyExtractor={keyOf}
        renderItem={chip}
        contentContainerStyle={styles.chips}
      />
    </View>
  );
}

/**
 * The last chip's margin of 12 and the strip's end padding of 4 add up to 16. Of what paint
 * returns only the ground is taken, since the texts in a chip set their own colours.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  chips: { paddingStart: SPACE.page, paddingEnd: 4, paddingVertical: 4 },
  chip: {
    marginEnd: 12,
    borderWidth: 1,
    borderColor: COLOR.gray[150],
    borderRadius: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: COLOR.white,
  },
  chosen: { borderColor: INK.blue, backgroundColor: paint(COLOR.blue, COLOR.white).backgroundColor },
});
