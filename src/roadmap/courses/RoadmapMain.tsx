import { I18Text, Screen } from '@/ui';

import { roadmaps, useRoadmapMain } from '../main/useRoadmapMain';
import { useNavigation } from '@react-navigation/native';

/** Under construction. */
export default function RoadmapMain() {
  const { roadmapLevels } = useRoadmapMain();
  const navigation = useNavigation();
  return (
    <Screen safeAreaEdges={['top']}>
      {roadmapLevels.map((course) => (
        <I18Text
          key={course.id}
          text={course.title}
          onPress={() => {
            roadmaps.choose(course);
            navigation.navigate('RoadmapDetail' as never);
          }}
        />
      ))}
    </Screen>
  );
}
