import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModInfoModal, useModInfoRef } from '@/booking';
import { MQTTTopic, useMQTT, useRoom } from '@/realtime';
import type { Payload } from '@/realtime/mqtt/payloads';
import { media, room as roomService } from '@/realtime/services';
import { openSupport } from '@/shell/support';
import { Screen } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsWide } from '@/ui/layout/useIsWide';
import { outOfReach } from '@/ui/motion/outOfReach';
import { COLOR } from '@/ui/theme';

import { LessonContent } from './content/LessonContent';
import { LeavingView } from './end/LeavingView';
import { roomEndInfo } from './end/roomEndInfo';
import { RoomEndView } from './end/RoomEndView';
import { LandscapeUI } from './layout/LandscapeUI';
import { useEnabledCamera } from './layout/useEnabledCamera';
import { ReportIssueModal, useReportIssueRef } from './report/ReportIssueModal';
import { ModViewer } from './tiles/ModViewer';
import { UserViewer } from './tiles/UserViewer';
import { NewTopBarView } from './topBar/NewTopBarView';
import { RoomTopBarView } from './topBar/RoomTopBarView';
import { TranslateProvider } from './translate/TranslateProvider';

/** What the learner sees of the lesson, from its beginning to its end. */
export function RoomMainView() {
  const isWide = useIsWide();
  /** Tiles fill the room that is theirs. A tablet has more of it at the side than two faces need. */
  const fill = !isTablet || !isWide;
  const snapshot = useRoom();
  const events = useMQTT();
  const hasCamera = useEnabledCamera();
  const [closedEvent, setClosedEvent] = useState<Payload<typeof MQTTTopic.roomClosed>>();
  const [isMediaPlaying, setMediaPlaying] = useState(false);
  const teacherSheet = useModInfoRef();
  const reportSheet = useReportIssueRef();
  const { room, isLeaving = false } = snapshot;

  useEffect(
    () =>
      events.on(MQTTTopic.roomClosed, (event) => {
        const now = roomService.snapshot.get();
        if (now.currentState !== 'joined' || event.id !== now.room?.id) return;
        teacherSheet.current?.onDismiss();
        roomService.prepareForClosed();
        setClosedEvent(event);
      }),
    [events, teacherSheet],
  );
  // Who speaks has heard enough of the slides.
  useEffect(() => media.isMuted.subscribe((isMuted) => isMuted || setMediaPlaying(false)), []);

  const end = roomEndInfo(snapshot, closedEvent);
  const showTeacher = () => room?.moderator && teacherSheet.current?.onShow(room.moderator);
  const report = () => reportSheet.current?.present();
  const support = () => openSupport();
  return (
    <TranslateProvider>
      <Screen isUnderKeyboard={!end} backgroundColor={COLOR.background[500]} contentContainerStyle={styles.page}>
        {/* What lies over it leaves it to be seen, but not to be reached. */}
        <View {...outOfReach(end !== undefined || isLeaving)} style={styles.page}>
          <LandscapeUI
            isMediaPlaying={isMediaPlaying}
            topBar={
              isWide ? (
                <NewTopBarView onSupport={support} onIssue={report} />
              ) : (
                <RoomTopBarView showTitle={!hasCamera} support={support} report={report} />
              )
            }
            teacher={<ModViewer fill={fill} onPress={showTeacher} />}
            learner={<UserViewer fill={fill} />}
            content={<LessonContent isOver={end !== undefined} onMediaPlaying={setMediaPlaying} />}
          />
        </View>
        {isLeaving && <LeavingView />}
        {end && <RoomEndView {...end} />}
      </Screen>
      <ModInfoModal ref={teacherSheet} />
      <ReportIssueModal ref={reportSheet} />
    </TranslateProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
