import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { EVENT_EMITTER } from '@/core/events';
import { isLoadingShown } from '@/core/notices';
import { useStateOf } from '@/core/State';
import { useAppSelector } from '@/core/store/store';
import { BottomSheet, type BottomSheetRef, FailureView, LongList, MessageView, SheetHeader, useFocusKept } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { SPACE } from '@/ui/layout/space';

import { useGroupTalkSelectors } from '../roles';
import { askForHands } from './askForHands';
import { RaisedHandRow } from './RaisedHandRow';
import { type RaisedHand, raisedHands } from './raisedHands';

fetchIcons('zerirev', 'icRaiseHand');

const renderRow = ({ item }: { item: RaisedHand }) => <RaisedHandRow hand={item} />;

/** Who would like to speak. `EVENT_EMITTER.OPEN_MODAL_LIST_RAISE_HAND` opens it. */
export function ModalListRaiseHand() {
  const sheet = useRef<BottomSheetRef>(null);
  const { isLeading } = useGroupTalkSelectors();
  useEffect(() => EVENT_EMITTER.OPEN_MODAL_LIST_RAISE_HAND.listen(() => sheet.current?.present()), []);
  useEffect(() => {
    if (!isLeading) sheet.current?.dismiss();
  }, [isLeading]);
  return (
    <BottomSheet ref={sheet} height={0.7} pulledBy="handle" label="Raised hands">
      <SheetHeader text="Raised hands" onClose={() => sheet.current?.dismiss()} />
      <RaisedHands />
    </BottomSheet>
  );
}

function RaisedHands() {
  const requests = useAppSelector(({ groupTalk }) => groupTalk.listRaiseHandRequest);
  const audiences = useAppSelector(({ groupTalk }) => groupTalk.audiences);
  // The list is being fetched as the sheet opens, under the app's loading sign.
  const isLoading = useStateOf(isLoadingShown);
  const problem = useAppSelector(({ groupTalk }) => groupTalk.handsProblem);
  useFocusKept();
  const hands = useMemo(() => raisedHands(requests, audiences), [requests, audiences]);
  const nothing = problem ? (
    <FailureView isQuiet error={problem} onRetry={askForHands} />
  ) : (
    <MessageView icon="zerirev" tx="roomTalk.raiseHandDes" />
  );
  return (
    <LongList
      data={hands}
      renderItem={renderRow}
      keyExtractor={({ userId }) => String(userId)}
      ListEmptyComponent={isLoading ? undefined : nothing}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: SPACE.page, paddingBottom: 16 },
});
