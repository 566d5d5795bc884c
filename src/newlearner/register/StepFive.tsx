import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { I18Text } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

import { Greeting, type GreetingProps } from './Greeting';

const { backgroundColor, color } = paint(COLOR.green[500], COLOR.white);

/** The greeting in Vietnam, where the first lesson is a present. */
export function StepFive({ onPress }: GreetingProps) {
  const name = useUserInfo()?.name ?? '';
  return (
    <Greeting isGlobal={false} picture="imgTeacherVN" onPress={onPress}>
      <I18Text
        tx="registerinfo.titleStepfive"
        txOptions={{ value: name }}
        weight="bold"
        size={24}
        align="center"
        style={styles.title}
      />
      <View style={styles.badge}>
        <I18Text tx="registerinfo.titleFree" weight="medium" size={24} color={color} />
      </View>
    </Greeting>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: 14 },
  badge: { paddingHorizontal: 16, paddingVertical: 4, borderRadius: 8, backgroundColor, transform: 'rotate(-5deg)' },
});
