import { StackActions, useNavigation } from '@react-navigation/native';
import { Platform, StyleSheet, View } from 'react-native';

import { ButtonLeft } from '@/shell/header';
import { useBackStep } from '@/shell/router';

/** The way back from a course. It leads to the list of courses also where the learner has not come from there. */
export function CoursesButton() {
  const navigation = useNavigation();
  const back = () => navigation.dispatch(StackActions.popTo('RoadmapRoot'));
  useBackStep(back);
  return (
    <View style={styles.place}>
      <ButtonLeft onPress={back} />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Phones' own headers leave room at the edge. */
  place: Platform.OS === 'web' ? { marginHorizontal: 14 } : {},
});
