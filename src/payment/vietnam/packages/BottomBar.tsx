import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { openSupport } from '@/shell/support';
import { MainButton, PillButton } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

interface BottomBarProps {
  /** A package is chosen. */
  isReady: boolean;
  isLoading: boolean;
  onPressContinue: () => void;
}

/** The way on, always in reach, and somebody to ask. */
export function BottomBar({ isReady, isLoading, onPressContinue }: BottomBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 16 }]}>
      <View style={[paddedColumn, styles.row]}>
        <PillButton
          tx="menu.support_payment"
          icon="support"
          look="tinted"
          onPress={() => openSupport()}
          style={styles.help}
        />
        <MainButton
          tx="common.continue"
          look="blue"
          disabled={!isReady}
          isLoading={isLoading}
          onPress={onPressContinue}
          style={styles.continue}
        />
      </View>
    </View>
  );
}

const HEIGHT = 52;

const styles = StyleSheet.create({
  bar: { paddingTop: 16, borderTopWidth: 1, borderTopColor: COLOR.gray[150], backgroundColor: COLOR.white },
  /** At 200 % zoom the way on stands below. */
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  help: { minHeight: HEIGHT, borderRadius: HEIGHT / 2 },
  continue: { flexGrow: 1, flexBasis: 100, minHeight: HEIGHT, borderRadius: HEIGHT / 2 },
});
