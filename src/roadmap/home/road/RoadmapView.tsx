import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';

import { LevelRoadmapItemView } from './LevelRoadmapItemView';
import { openLevel } from './openLevel';
import { ROAD } from './path/road';
import { RoadmapPathView } from './path/RoadmapPathView';

interface RoadmapViewProps {
  levels: readonly LevelRoadmap[];
}

/** Around the road, whose stations reach beyond it. */
const MARGIN = { x: 86, top: 134, bottom: 116 };
const FRAME = { width: ROAD.width + 2 * MARGIN.x, height: MARGIN.top + ROAD.height + MARGIN.bottom };

/** From a station's corner to the middle of its picture. */
const MIDDLE = { x: 100, y: 116 };

/** Where these middles are, level by level: large or small, no picture touches another. */
const STATIONS = [
  [80, 380],
  [353, 448],
  [627, 432],
  [960, 286],
  [667, 14],
  [393, 30],
  [84, 14],
] as const;

/** The levels along a drawn road, as large as the page is wide. */
export function RoadmapView({ levels }: RoadmapViewProps) {
  const [width, setWidth] = useState(0);
  const scale = width / FRAME.width;
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.frame, { height: FRAME.height * scale }]}
    >
      {width > 0 && levels.length > 0 && (
        <View style={[styles.road, { transform: [{ scale }, { translateX: MARGIN.x }, { translateY: MARGIN.top }] }]}>
          <RoadmapPathView width={ROAD.width} height={ROAD.height} />
          {STATIONS.slice(0, levels.length).map(([x, y], index) => (
            <View key={index} style={[styles.station, { left: x - MIDDLE.x, top: y - MIDDLE.y }]}>
              <LevelRoadmapItemView lv={levels[index]} index={index} vertical onPress={openLevel} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', width: '100%', maxWidth: FRAME.width },
  road: { position: 'absolute', left: 0, top: 0, ...ROAD, transformOrigin: 'top left' },
  station: { position: 'absolute' },
});
