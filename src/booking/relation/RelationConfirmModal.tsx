import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { EFavoriteStatus } from '@/core/model/enums';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useTask } from '@/core/useTask';
import { Avatar, BottomSheet, type BottomSheetRef, I18TextMarkdown, MainButton } from '@/ui';

/** What is asked about: the status that the teacher will have. */
type Wanted = typeof EFavoriteStatus.NONE | typeof EFavoriteStatus.BLOCK;

export interface RelationConfirmRef {
  onShow: (wanted: Wanted) => void;
}

interface RelationConfirmModalProps {
  ref: Ref<RelationConfirmRef>;
  mod: Pick<ModeratorSummary, 'id' | 'name' | 'avatar'>;
  onUpdated: (status: EFavoriteStatus) => void;
}

/** Asks before a teacher is blocked or no longer a favourite. */
export function RelationConfirmModal({ ref, mod, onUpdated }: RelationConfirmModalProps) {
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
    const send = isBlock ? api.relation.blockMod : api.relation.unfavoriteMod;
    expectSuccess(await send(mod.id));
    sheet.current?.dismiss();
    onUpdated(wanted);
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
