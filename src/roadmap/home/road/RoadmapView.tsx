import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { useTask } from '@/core/useTask';

import { LevelRoadmapItemView } from './LevelRoadmapItemView';
import { openLevel } from './openLevel';
import { ROAD } from './path/road';
import { RoadmapPathView } from './path/RoadmapPathView';

interface RoadmapViewProps {
  levels: readonly LevelRoadmap[];
}

/** Around the road: its stations reach beyond it. */
const MARGIN = { x: 86, y: 112 };
const FRAME = { width: ROAD.width + 2 * MARGIN.x, height: ROAD.height + 2 * MARGIN.y };

/** Where the middle of each picture is on the road. */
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
  const { run: open } = useTask(openLevel);
  const scale = width / FRAME.width;
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.frame, { height: FRAME.height * scale }]}
    >
      {width > 0 && levels.length > 0 && (
        <View style={[styles.road, { transform: [{ scale }] }]}>
          <RoadmapPathView width={ROAD.width} height={ROAD.height} />
          {STATIONS.slice(0, levels.length).map(([x, y], index) => (
            <View key={index} style={[styles.station, { left: x + MARGIN.x - 100, top: y + MARGIN.y - 116 }]}>
              <LevelRoadmapItemView lv={levels[index]} index={index} vertical onPress={open} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch' },
  road: {
    position: 'absolute',
    left: 0,
    top: 0,
    width: FRAME.width,
    height: FRAME.height,
    paddingHorizontal: MARGIN.x,
    paddingVertical: MARGIN.y,
    transformOrigin: 'top left',
  },
  station: { position: 'absolute' },
});
