import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { fromLeft } from '@/ui/layout/fromLeft';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { LevelRoadmapItemView } from './LevelRoadmapItemView';
import { openLevel } from './openLevel';
import { ROAD } from './path/road';
import { RoadmapPathView } from './path/RoadmapPathView';
import { ACROSS, UPRIGHT } from './roads';

interface RoadmapViewProps {
  levels: readonly LevelRoadmap[];
}

/** Where there is less room than that the page scrolls: names have to be read. */
const SMALLEST = 0.75;

/** The levels along a drawn road, all in view where there is room. */
export function RoadmapView({ levels }: RoadmapViewProps) {
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const screen = useScreenSize();
  const { width, height, line, stations } = screen.width < screen.height ? UPRIGHT : ACROSS;
  const scale = Math.min(1, room.width / width, room.height / height);
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
      style={[styles.room, { minHeight: height * SMALLEST }]}
    >
      {scale > 0 && levels.length > 0 && (
        <View style={[styles.road, { width, height, transform: [{ scale }] }]}>
          <View style={[styles.line, line]}>
            <RoadmapPathView width={ROAD.width} height={ROAD.height} />
          </View>
          {stations.slice(0, levels.length).map(([x, y], index) => (
            <View key={index} style={[styles.station, fromLeft(x - MIDDLE.x), { top: y - MIDDLE.y }]}>
              <LevelRoadmapItemView lv={levels[index]} index={index} vertical onPress={openLevel} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/** From a station's corner to the middle of its picture, which can be as wide as the station. */
const MIDDLE = { x: 150, y: 116 };

const styles = StyleSheet.create({
  room: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  /** However large, it leaves the room as it is. */
  road: { position: 'absolute' },
  line: { position: 'absolute', ...ROAD },
  station: { position: 'absolute', width: 2 * MIDDLE.x, alignItems: 'center', pointerEvents: 'box-none' },
});
