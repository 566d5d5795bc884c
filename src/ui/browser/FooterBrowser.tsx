import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { openLink, shownAddress } from '@/platform/links';

import { Icon } from '../icons';
import { SPACE } from '../layout/space';
import { I18Text } from '../text/I18Text';
import { $styles, COLOR } from '../theme';
import { Touch } from '../touch/Touch';

export interface FooterBrowserProps {
  url: string;
  isGoBack: boolean;
  isGoForward: boolean;
  onGoBack: () => void;
  onGoForward: () => void;
}

/** Steps through the pages, and says where the learner is. */
export function FooterBrowser({ url, isGoBack, isGoForward, onGoBack, onGoForward }: FooterBrowserProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const look = (isEnabled: boolean) => ({
    size: 32,
    disabled: !isEnabled,
    'aria-disabled': !isEnabled,
    color: isEnabled ? undefined : COLOR.gray[300],
  });
  // Many sites refuse to be shown inside another page: in a browser the address leads to a tab of its own.
  const open = Platform.OS === 'web' && url !== '' ? () => void openLink(url) : undefined;
  const address = <I18Text text={shownAddress(url)} size={14} numberOfLines={1} />;
  return (
    <View style={[$styles.shadowTop, styles.row, { paddingBottom: SPACE.page + bottom }]}>
      <Icon icon="caretLeft" accessibilityLabel={t('common.back')} onPress={onGoBack} {...look(isGoBack)} />
      <Icon icon="caretRight" accessibilityLabel={t('roadmap.next')} onPress={onGoForward} {...look(isGoForward)} />
      {open ? (
        <Touch role="link" onPress={open} style={styles.address}>
          {address}
        </Touch>
      ) : (
        <View style={styles.address}>{address}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: SPACE.page,
    backgroundColor: COLOR.white,
  },
  address: {
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: COLOR.gray[300],
    borderRadius: 8,
  },
});
