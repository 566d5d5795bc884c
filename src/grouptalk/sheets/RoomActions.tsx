import { StyleSheet, View } from 'react-native';

import type { GroupRoom } from '@/core/model/communityRoom';
import { copyText, shareMessage } from '@/shell/share';
import { COLOR, INK } from '@/ui/theme';

import { useReminder } from '../useReminder';
import { SheetAction } from './SheetAction';

interface RoomActionsProps {
  room: GroupRoom;
  shareLink?: string;
  canRemind: boolean;
}

/** Passes the room's link on, and reminds the learner of its start. */
export function RoomActions({ room, shareLink, canRemind }: RoomActionsProps) {
  const { isSubscribed } = room;
  const remind = useReminder(room);
  const withLink = (use: (link: string) => Promise<void>) => (shareLink ? () => void use(shareLink) : undefined);
  return (
    <View style={[styles.row, canRemind && styles.tall]}>
      <SheetAction icon="icShare" label="Share" onPress={withLink(shareMessage)} />
      <View style={styles.line} />
      <SheetAction icon="icCopy" label="Copy" onPress={withLink(copyText)} />
      {canRemind && (
        <>
          <View style={styles.line} />
          <SheetAction
            icon="notification"
            label={isSubscribed ? 'Schedule\nreminded' : 'Remind'}
            color={isSubscribed ? COLOR.gray[500] : COLOR.primary[500]}
            ink={isSubscribed ? INK.green : undefined}
            isBusy={remind.isBusy}
            onPress={() => void remind.run()}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4 },
  /** Room for a second line: a press on the reminder must not move it. */
  tall: { minHeight: 96 },
  line: { width: 1, height: 32, backgroundColor: COLOR.gray[200] },
});
