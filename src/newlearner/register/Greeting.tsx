import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { TrackingService } from '@/shell/tracking';
import { Image, MainButton, pictures, useReadInFront } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';

export interface GreetingProps {
  /** The learner wants to choose a first lesson. */
  onPress: () => void;
}

interface GreetingPageProps extends GreetingProps {
  isGlobal: boolean;
  picture: keyof typeof pictures;
  /** The words. */
  children: ReactNode;
}

/** Greets a newcomer who has answered all questions, and offers the first lesson. */
export function Greeting({ isGlobal, picture, children, onPress }: GreetingPageProps) {
  const { bottom } = useSafeAreaInsets();
  const { setStep } = useSetUpTrialLesson();
  const words = useReadInFront(true);
  useEffect(() => void TrackingService.logMKT('User_view_sign_up_complete', isGlobal), [isGlobal]);
  const start = () => {
    setStep(SetUpLessonStep.StepOne);
    onPress();
  };
  return (
    <View style={[styles.page, { paddingBottom: bottom + 20 }]}>
      <View ref={words} accessible role="heading" style={styles.words}>
        {children}
      </View>
      <Image source={pictures[picture]} resizeMode="contain" style={styles.picture} />
      <MainButton tx="registerInfo.buttonComplete" onPress={start} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'center', alignItems: 'center', width: isTablet ? '50%' : '100%', gap: 12 },
  words: { alignSelf: 'stretch', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.dialog },
  /** On a low screen it gives way to the words and the button. */
  picture: {
    flexShrink: 1,
    minHeight: 0,
    width: isTablet ? '90%' : '100%',
    height: 'auto',
    aspectRatio: 0.9,
    borderRadius: 24,
  },
  button: { alignSelf: 'center', width: '88%', maxWidth: 452, marginTop: 'auto' },
});
