/*
 * Draws one of two paged teacher lists, chosen by `type`, together with the profile sheet and the
 * question sheet that its rows share. Pages are asked through `withRelations`, which also writes
 * how the learner stands to each teacher into the store, and a row's button reads it from there.
 * Rows open both sheets through refs, so a press needs no state in the list itself.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { Pages } from '@/core/paging/Pages';
import { LoadingRows, MessageView, PagedList, usePages } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { ModInfoModal, useModInfoRef } from '../profile/ModInfoModal';
import { RelationConfirmModal, type RelationConfirmRef } from '../relation/RelationConfirmModal';
import { block, favourite } from '../relation/relationship';
import { FavouriteTeacherItem, PICTURE } from './FavouriteTeacherItem';
import { SwitchButton } from './SwitchButton';
import { withRelations } from './withRelations';

/**
 * `putBack` has to match its list: it repeats the step that brings a teacher into that very list,
 * `favourite` for the one and `block` for the other.
 */
const LISTS = {
  Favourite: { ask: api.popup.getTeacherFavourite, putBack: favourite, empty: 'No favourited teacher' },
  Block: { ask: api.popup.getTeacherBlocked, putBack: block, empty: 'No blocked moderator' },
};

const keyOf = ({ moderator_id }: ModeratorSuggestion) => moderator_id;

/** Favourite or blocked teachers. Who is taken out stays until the list is asked for anew, and can be put back. */
export function FavouriteTeacherList({ type }: { type: keyof typeof LISTS }) {
  const { ask, putBack, empty } = LISTS[type];
  const pages = usePages(() => new Pages(withRelations(ask), { keyOf }));
  const info = useModInfoRef();
  const confirm = useRef<RelationConfirmRef>(null);

  // Stays the same function until one of its dependencies changes, so a mere new render doesn't
  // hand the list another `renderItem`.
  const row = useCallback(
    ({ item }: { item: ModeratorSuggestion }) => {
      // The profile gets this id too, set after the spread so that it wins over an `id` within
      // `moderator_info`.
      const id = item.moderator_id;
      const restore = async () => {
        // Awaited first: when the step rejects, the list is left as it was.
        await putBack(id);
        // A list that was asked for before doesn't know of it.
        pages.put(item);
      };
      return (
        <FavouriteTeacherItem
          item={item}
          button={
            <SwitchButton
              item={item}
              type={type}
              onAsk={(...question) => confirm.current?.onShow(...question)}
              onRestore={restore}
            />
          }
          onPress={() => info.current?.onShow({ ...item.moderator_info, id })}
        />
      );
    },
    [type, putBack, pages, info],
  );
  return (
    <>
      <PagedList
        pages={pages}
        renderItem={row}
        skeleton={<LoadingRows picture={PICTURE} hasButton />}
        empty={<MessageView icon="zerirev" text={empty} />}
        contentContainerStyle={styles.rows}
      />
      <ModInfoModal ref={info} />
      <RelationConfirmModal ref={confirm} />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: SPACE.page },
});
