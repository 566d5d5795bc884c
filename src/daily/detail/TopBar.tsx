import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useClosePage } from '@/shell/router';
import { CloseButton, I18Text, Motion } from '@/ui';
import { COLOR } from '@/ui/theme';

/** Its height, below what the phone itself shows at the top. */
export const TOP_BAR = 68;

interface TopBarProps {
  title?: string;
  /** The title has been scrolled away: it stands up here, and the text goes below it. */
  isCovering: boolean;
}

/** Over the picture it is but the way out. */
export function TopBar({ title, isCovering }: TopBarProps) {
  const { top } = useSafeAreaInsets();
  const close = useClosePage();
  return (
    <View pointerEvents="box-none" style={[styles.bar, { height: top + TOP_BAR }]}>
      <Motion isShown={isCovering} aria-hidden style={[styles.title, { paddingTop: top }]}>
        <I18Text text={title} weight="medium" numberOfLines={1} />
      </Motion>
      <CloseButton hasDisc onPress={close} style={styles.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1 },
  title: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: COLOR.gray[150],
    paddingStart: 76,
    paddingEnd: 24,
    backgroundColor: COLOR.white,
  },
  close: { position: 'absolute', bottom: 12, start: 16 },
});
