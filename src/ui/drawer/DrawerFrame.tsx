import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isRTL, useTranslation } from '@/i18n';

import { Icon } from '../icons';
import { sheetStyles } from '../sheet/sheetStyles';
import { COLOR } from '../theme';
import type { DrawerProps } from './types';

interface DrawerFrameProps extends Pick<DrawerProps, 'side' | 'onClose' | 'children'> {
  /** Where a drawer from below is taken hold of. */
  handle: ReactNode;
}

/** How far the button that closes it stands out at the side. */
export const TAB = 28;

/** The look of a drawer, however it is moved. */
export function DrawerFrame({ side, handle, onClose, children }: DrawerFrameProps) {
  const { t } = useTranslation();
  return (
    <>
      {side === 'end' && (
        <Icon
          icon="rCloseTab"
          accessibilityLabel={t('common.action_close')}
          onPress={onClose}
          containerStyle={styles.tab}
          style={isRTL && styles.turned}
        />
      )}
      <View style={side === 'end' ? styles.atSide : [sheetStyles.sheet, styles.fromBelow]}>
        {side === 'bottom' && handle}
        <View style={styles.content}>{children}</View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // Its open side runs into the drawer.
  tab: { alignSelf: 'center', marginEnd: -1, zIndex: 1 },
  turned: { transform: [{ scaleX: -1 }] },
  atSide: {
    flex: 1,
    borderStartWidth: 1,
    borderEndWidth: 1,
    borderColor: COLOR.gray[300],
    backgroundColor: COLOR.white,
  },
  fromBelow: { flex: 1 },
  content: { flex: 1, minHeight: 0 },
});
