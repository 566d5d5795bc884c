import { type Ref, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { EFriendStatus } from '@/core/model/enums';
import type { PublicProfile } from '@/core/model/socialRecords';
import { useFriendStatsById } from '@/core/store/accessors';
import { useTask } from '@/core/useTask';
import { Avatar, BottomSheet, type BottomSheetRef, CloseButton, I18Text, MainButton, useSheet } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { unfriend } from './friendship';
import { useLevelName } from './useLevelName';

interface UnfriendModalProps {
  ref: Ref<BottomSheetRef>;
  data: Pick<PublicProfile, 'id'> & Partial<PublicProfile>;
}

/** Asks before a friendship ends. */
export function UnfriendModal({ ref, data: { id, name, avatar, level } }: UnfriendModalProps) {
  const sheet = useSheet(ref);
  const close = () => sheet.current?.dismiss();
  const levelName = useLevelName(level);
  const { isBusy, run } = useTask(() => unfriend(id));
  // Either of the two may have ended it.
  const isFriend = useFriendStatsById(id)?.status === EFriendStatus.FRIEND;
  useEffect(() => {
    if (!isFriend) sheet.current?.dismiss();
  }, [isFriend, sheet]);
  return (
    <BottomSheet ref={sheet} dim={0.8} label={name}>
      <View style={styles.content}>
        <CloseButton onPress={close} style={styles.close} />
        <Avatar uri={avatar} size={72} />
        <View style={styles.texts}>
          <I18Text text={name} role="heading" size="md" weight="bold" align="center" />
          <I18Text text={levelName} size="xs" color={COLOR.gray[700]} align="center" />
        </View>
        <I18Text tx="profile.friends.unfriend_title" align="center" />
        <View style={styles.buttons}>
          <MainButton tx="profile.friends.cancel" look="quiet" onPress={close} style={styles.button} />
          <MainButton label="OK" look="blue" isLoading={isBusy} onPress={() => void run()} style={styles.button} />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACE.blocks, paddingHorizontal: SPACE.dialog, paddingBottom: 24 },
  close: { position: 'absolute', end: 16, top: 0, zIndex: 1 },
  texts: { gap: 2 },
  buttons: { flexDirection: 'row', gap: 12, alignSelf: 'stretch' },
  button: { flex: 1, minWidth: 0 },
});
