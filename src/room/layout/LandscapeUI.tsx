import { type ReactNode, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { widthAtSide } from '@/ui/drawer/widthAtSide';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { gradually } from '@/ui/motion/gradually';
import { MovingView } from '@/ui/motion/MovingView';
import { Veiled } from '@/ui/overlay/Veiled';
import { COLOR } from '@/ui/theme';

import { V2ControlBar } from '../controls/V2ControlBar';
import { VoiceNotice } from '../notices/VoiceNotice';
import type { RoomExtensionTab } from '../panel/RoomExtensionTab';
import { RoomFeatureContainer } from '../panel/RoomFeatureContainer';
import { useEnabledCamera } from './useEnabledCamera';

interface LandscapeUIProps {
  topBar: ReactNode;
  teacher: ReactNode;
  learner: ReactNode;
  /** Slides, or the topic. */
  content: ReactNode;
  isMediaPlaying: boolean;
}

/**
 * The room in both orientations. They share one tree, of which only the styles change: a page that moved to another
 * place in it would load anew.
 */
export function LandscapeUI({ topBar, teacher, learner, content, isMediaPlaying }: LandscapeUIProps) {
  const isWide = useIsWide();
  const hasCamera = useEnabledCamera();
  const [currentTab, setCurrentTab] = useState<RoomExtensionTab>();
  // A press on the tab that is open closes it.
  const press = (tab: RoomExtensionTab) => setCurrentTab(tab === currentTab ? undefined : tab);
  const row = { width: '100%', aspectRatio: hasCamera ? 1.5 : 2.5 } as const;
  const card = useRef<HostInstance>(null);
  const { width } = useScreenSize();
  const beside = { paddingEnd: isWide && currentTab ? widthAtSide(width) : 0 };

  return (
    <View style={[styles.fill, isWide && styles.row]}>
      <View style={styles.fill}>
        {/* The page stays whole beside the panel; on a phone that lies there is only room for its buttons. */}
        <Veiled style={[styles.fill, isTablet && beside]}>
          <View style={!isTablet && beside}>
            {topBar}
            <VoiceNotice />
          </View>
          <View style={[styles.stage, isWide && styles.row]}>
            <MovingView style={[gradually('aspect-ratio 300ms linear'), isWide ? styles.column : row]}>
              <View
                style={[styles.tiles, isWide ? [styles.card, !isTablet && styles.fill] : [styles.row, styles.fill]]}
              >
                {teacher}
                {learner}
              </View>
            </MovingView>
            <View ref={card} style={styles.fill}>
              {content}
            </View>
          </View>
        </Veiled>
        <RoomFeatureContainer currentTab={currentTab} onClose={() => setCurrentTab(undefined)} />
      </View>
      <V2ControlBar
        currentTab={currentTab}
        isMediaPlaying={isMediaPlaying}
        card={isWide ? card : undefined}
        onPress={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0, minWidth: 0 },
  row: { flexDirection: 'row' },
  stage: { flex: 1, minHeight: 0, gap: 12, padding: 12, paddingTop: 0 },
  /** Beside an open panel a tablet's tiles still hold a face above the name. */
  column: { width: '28%', minWidth: isTablet ? 160 : 0, maxWidth: 300, height: '100%' },
  tiles: { gap: 8 },
  card: { padding: 8, borderRadius: 20, backgroundColor: COLOR.white },
});
