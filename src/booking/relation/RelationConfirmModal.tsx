import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { EFavoriteStatus } from '@/core/model/enums';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useTask } from '@/core/useTask';
import { Avatar, BottomSheet, type BottomSheetRef, I18TextMarkdown, MainButton } from '@/ui';

import { block, unfavourite } from './relationship';

/** What is asked about: the status that the teacher will have. */
type Wanted = typeof EFavoriteStatus.NONE | typeof EFavoriteStatus.BLOCK;

export interface RelationConfirmRef {
  onShow: (wanted: Wanted) => void;
}

interface RelationConfirmModalProps {
  ref: Ref<RelationConfirmRef>;
  mod: Pick<ModeratorSummary, 'id' | 'name' | 'avatar'>;
}

/** Asks before a teacher is blocked or no longer a favourite. */
export function RelationConfirmModal({ ref, mod }: RelationConfirmModalProps) {
  const sheet = useRef<BottomSheetRef>(null);
  const [wanted, setWanted] = useState<Wanted>(EFavoriteStatus.NONE);
  const isBlock = wanted === EFavoriteStatus.BLOCK;
  useImperativeHandle(ref, () => ({
    onShow(status) {
      setWanted(status);
      sheet.current?.present();
    },
  }));
  const { isBusy, run } = useTask(async () => {
    await (isBlock ? block : unfavourite)(mod.id);
    sheet.current?.dismiss();
  });
  const names = { mod: mod.name };
  return (
    <BottomSheet ref={sheet} dim={0.8} label={mod.name}>
      <View style={styles.content}>
        <Avatar uri={mod.avatar} size={60} />
        <I18TextMarkdown
          tx={isBlock ? 'relation.blockModTitle' : 'relation.unfavoriteModalMsg2'}
          txOptions={names}
          sizes={{ body: 'md' }}
          align="center"
        />
        {isBlock && <I18TextMarkdown tx="relation.blockNoticeSubtitle" txOptions={names} align="center" />}
        <MainButton
          tx={isBlock ? 'relation.block' : 'relation.remove'}
          look="danger"
          isLoading={isBusy}
          onPress={() => void run()}
        />
        <MainButton tx="common.cancel" look="quiet" onPress={() => sheet.current?.dismiss()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, padding: 24, paddingTop: 8 },
});
