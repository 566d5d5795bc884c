import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { I18Text, I18TextMarkdown, Icon } from '@/ui';
import { ChasingDots } from '@/ui/icons/ChasingDots';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/** The profile is complete. This page goes by itself. */
export function UpdateInfoSuccessfullyView() {
  const username = useUserInfo()?.name ?? '';
  return (
    <View style={styles.page}>
      <Icon icon="checkFill" size={88} color={COLOR.green[500]} />
      <I18Text
        tx="signup.message.successfully.title"
        preset="heading"
        size="lg"
        role="heading"
        aria-level={1}
        align="center"
      />
      <I18TextMarkdown tx="signup.message.successfully.welcome" txOptions={{ username }} align="center" />
      <ChasingDots size={32} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.blocks,
    padding: SPACE.dialog,
    backgroundColor: COLOR.white,
  },
});
