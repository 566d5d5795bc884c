/*
 * Asks one of three questions about a teacher in a bottom sheet, and runs the matching step on a
 * yes. An opener calls `onShow` through the ref, which stores the question and presents the sheet;
 * the texts and the step then follow from the table. The sheet closes after the step, unless
 * another question has taken its place by then.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useTask } from '@/core/useTask';
import type { TranslationKey } from '@/i18n';
import { Avatar, BottomSheet, type BottomSheetRef, I18TextMarkdown, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { block, unblock, unfavourite } from './relationship';

interface Question {
  title: TranslationKey;
  /** What will follow. */
  notice?: TranslationKey;
  yes: TranslationKey;
  /**
   * All steps share the signature of `block`, so the sheet can call whichever it holds with a
   * teacher's id.
   */
  step: typeof block;
}

/**
 * `satisfies` checks each entry against `Question` yet keeps the exact keys, from which `Asked`
 * takes the names that may be asked about.
 */
const QUESTIONS = {
  remove: { title: 'relation.unfavoriteModalMsg2', yes: 'relation.remove', step: unfavourite },
  block: {
    title: 'relation.blockModTitle',
    notice: 'relation.blockNoticeSubtitle',
    yes: 'relation.block',
    step: block,
  },
  unblock: {
    title: 'relation.unblockModTitle',
    notice: 'relation.unblock_mod_subtitle',
    yes: 'relation.unblock',
    step: unblock,
  },
} as const satisfies Record<string, Question>;

interface Asked {
  about: keyof typeof QUESTIONS;
  mod: Pick<ModeratorSummary, 'id' | 'name' | 'avatar'>;
}

export interface RelationConfirmRef {
  onShow: (about: Asked['about'], mod: Asked['mod']) => void;
}

/**
 * Gives the sheet something to draw until the first `onShow`.
 */
const NOTHING: Asked = { about: 'remove', mod: { id: 0, name: '', avatar: '' } };

/** Asks before a teacher is blocked, unblocked or no longer a favourite. */
export function RelationConfirmModal({ ref }: { ref: Ref<RelationConfirmRef> }) {
  const sheet = useRef<BottomSheetRef>(null);
  const [asked, setAsked] = useState(NOTHING);
  // Holds the newest question outside of render, where a step that is still running can see it;
  // its own `asked` stays the one it was started with.
  const latest = useRef(asked);
  useImperativeHandle(ref, () => ({
    onShow(about, mod) {
      // The same object goes into the ref and the state, because the check after the step compares
      // identity. Say 501 is being blocked when the sheet is opened for 502: the objects differ,
      // and the sheet stays open.
      latest.current = { about, mod };
      setAsked(latest.current);
      sheet.current?.present();
    },
  }));
  const { about, mod } = asked;
  // The wider type `Question` is what lets `notice` be read, as the entry `remove` has none.
  const { title, notice, yes, step }: Question = QUESTIONS[about];
  // When the step rejects, the dismissal is skipped and the question stays open for another try.
  const { isBusy, run } = useTask(async () => {
    await step(mod.id);
    // By now the sheet may ask about somebody else.
    if (latest.current === asked) sheet.current?.dismiss();
  });
  // The translated texts can take the name under either key, `mod` or `name`.
  const names = { mod: mod.name, name: mod.name };
  return (
    <BottomSheet ref={sheet} dim={0.8} label={mod.name}>
      <View style={styles.content}>
        <Avatar uri={mod.avatar} size={60} />
        <I18TextMarkdown tx={title} txOptions={names} sizes={{ body: 'md' }} align="center" />
        {notice && <I18TextMarkdown tx={notice} txOptions={names} align="center" />}
        <MainButton tx={yes} look="danger" isLoading={isBusy} onPress={() => void run()} />
        <MainButton tx="common.cancel" look="quiet" onPress={() => sheet.current?.dismiss()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACE.blocks, padding: SPACE.dialog, paddingTop: 8 },
});
