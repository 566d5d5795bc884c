import { StyleSheet, View } from 'react-native';

import { useChild } from '@/core/store/accessors';
import { I18Text, Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';
import { WalkthroughStep } from '@/ui/walkthrough';

/** Welcomes somebody new, and says where to begin. The walkthrough starts here. */
export function HeaderComponent() {
  const hello = `Hey ${useChild()?.name ?? ''},`;
  return (
    <View style={styles.place}>
      <WalkthroughStep
        name="banner"
        order={1}
        label={`${hello} Click the “Join” button to choose a topic and start your trial class.`}
      >
        <View style={styles.card}>
          <View style={styles.texts}>
            <I18Text text={hello} role="heading" size="custom28" weight="medium" />
            <I18Text size="custom28">
              Click the “
              <I18Text text="Join" size="custom28" color={INK.orange} />” button to choose a topic and start your trial
              class.
            </I18Text>
          </View>
          <Icon icon="tavowweb" size={96} />
        </View>
      </WalkthroughStep>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: SPACE.page },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    borderRadius: 16,
    padding: SPACE.card,
    backgroundColor: COLOR.white,
  },
  /** As wide as a long word: where that is too much beside the mascot, it stands below. */
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 160, gap: 4 },
});
