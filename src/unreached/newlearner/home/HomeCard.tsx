/*
 * Turns one row of the home into its card. The row's kind picks the component, and the row carries
 * the data which that component needs, so the list above can treat all rows alike. The picked
 * hashtag and its handler pass through from the parent to the hashtag strip, and no state is kept
 * here.
 */
import { StyleSheet, View } from 'react-native';

import type { Hashtag } from '@/core/model/topicRecords';
import { BlockBookedView } from '@/newlearner/booked/BlockBookedView';
import { PendingPurchaseView } from '@/newlearner/getStarted/PendingPurchaseView';
import { I18Text, Image, ShimmerPlaceholder } from '@/ui';
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { GridRow } from '@/ui/list/GridRow';
import { COLOR } from '@/ui/theme';
import { SuggestedTeachers } from '@/unreached/daily/older/blocks/SuggestedTeachers';

import { FooterComponent } from './FooterComponent';
import type { TopicGroup } from './groups';
import { HastagWaitingCard } from './HastagWaitingCard';
import { HeaderComponent } from './HeaderComponent';
import type { HomeRow } from './rowsOf';
import { SubcriptionCard } from './SubcriptionCard';
import { TopicGlobalItem } from './TopicGlobalItem';
import { ListLastestTopicCard, ListTopicCard } from './TopicStrip';

const Heading = ({ group: { hashtag } }: { group: TopicGroup }) => (
  <View style={styles.heading}>
    <Image source={hashtag.icon} style={styles.icon} />
    <I18Text text={hashtag.name} role="heading" size={24} weight="bold" style={styles.name} />
  </View>
);

/** Stands for a card that is on its way. */
export const ComingCard = () => <ShimmerPlaceholder loading shimmerStyle={styles.coming} />;

/**
 * Only the hashtags row makes use of hashtag and onHashtag; the other kinds ignore them.
 */
interface HomeCardProps {
  row: HomeRow;
  hashtag?: Hashtag;
  onHashtag: (hashtag: Hashtag) => void;
}

export function HomeCard({ row, hashtag, onHashtag }: HomeCardProps) {
  // Testing kind narrows the row's type, so each case may read the fields of its own kind. There
  // is no default: a new kind needs a case here to be drawn.
  switch (row.kind) {
    case 'booked':
      // The side padding is added here, around the booked lesson, as the list gives its rows none.
      return (
        <View style={styles.booked}>
          <BlockBookedView schedule={row.lesson} />
        </View>
      );
    case 'pending':
      return <PendingPurchaseView purchaseId={row.purchaseId} />;
    case 'noLesson':
      return <SubcriptionCard item={row.packages} />;
    case 'welcome':
      return <HeaderComponent />;
    case 'heading':
      return <Heading group={row.group} />;
    // One row holds as many topics as stand side by side. In a row marked as tutorial only the one
    // at place 0 gets the mark, so with two columns the second topic stays a plain one.
    case 'topics':
      return (
        <GridRow items={row.topics} columns={NUM_OF_COLS}>
          {(topic, place) => <TopicGlobalItem item={topic} isTutorial={row.isTutorial && place === 0} />}
        </GridRow>
      );
    case 'group':
      return <ListTopicCard group={row.group} />;
    case 'latest':
      return <ListLastestTopicCard topics={row.topics} />;
    // The white ground belongs to this wrapper and so lies behind the title as well as the
    // teachers.
    case 'teachers':
      return (
        <View style={styles.teachers}>
          <SuggestedTeachers title={{ text: 'Top teachers', size: 24 }} teachers={row.teachers} />
        </View>
      );
    // The strip shows the choice, while the topics that belong to it come as rows of their own.
    case 'hashtags':
      return <HastagWaitingCard hashtags={row.hashtags} chosen={hashtag} onChoose={onHashtag} />;
    case 'footer':
      return <FooterComponent />;
    // The same placeholder that fills the page before the first load stands here for a single row.
    case 'coming':
      return <ComingCard />;
  }
}

/**
 * The placeholder's marginHorizontal wins over its margin, so the zero holds for top and bottom
 * only. Its fixed height of 260 keeps room for the card to come. The heading's name may shrink, so
 * a long one does not push the icon aside.
 */
const styles = StyleSheet.create({
  booked: { paddingHorizontal: SPACE.page },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: SPACE.page },
  icon: { width: 24, height: 24, borderRadius: 6 },
  name: { flexShrink: 1 },
  teachers: { paddingTop: 16, backgroundColor: COLOR.white },
  coming: { height: 260, margin: 0, marginHorizontal: SPACE.page, borderRadius: 16 },
});
