import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { BottomSheet, type BottomSheetRef, I18Text, Icon, Touch, useSheet } from '@/ui';
import { SPACE } from '@/ui/layout/space';

const CHOICES = [
  { route: 'LearnNewVocab', icon: 'learnNew', tx: 'vocabulary.learnNewWord' },
  { route: 'PracticeVocab', icon: 'practice', tx: 'common.review' },
] as const;

/** Offers to learn words by cards, or to be asked about them. */
export function ModalPractice({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t } = useTranslation();
  const sheet = useSheet(ref);
  return (
    <BottomSheet ref={sheet} label={t('vocabulary.practice')}>
      <View style={styles.choices}>
        {CHOICES.map(({ route, icon, tx }) => (
          <Touch
            key={route}
            role="button"
            onPress={() => {
              sheet.current?.dismiss();
              $router.push(route);
            }}
            style={styles.choice}
          >
            <Icon icon={icon} size={64} />
            <I18Text tx={tx} size="sm" weight="medium" align="center" />
          </Touch>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: SPACE.page, paddingBottom: 16 },
  /** At 200 % zoom one stands below the other. */
  choice: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 100,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    borderRadius: 16,
  },
});
