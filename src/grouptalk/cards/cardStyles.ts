import { StyleSheet } from 'react-native';

import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/** What the cards of rooms have in common with their skeletons and the demo room's card. */
export const cardStyles = StyleSheet.create({
  card: {
    gap: 10,
    marginHorizontal: SPACE.page,
    marginBottom: SPACE.cards,
    padding: SPACE.card,
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  /** The upper row, with a line below it. */
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: COLOR.gray[150],
  },
  /** Members at the start, buttons at the end; in a very narrow window one below the other. */
  end: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  members: { flexShrink: 1, minWidth: 100 },
});
