import { Linking, StyleSheet, View } from 'react-native';

import { settings } from '@/core/config';
import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { restart } from '@/platform/restart';
import { MainButton } from '@/ui/button/MainButton';
import { Icon } from '@/ui/icons';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { Motion } from '@/ui/motion';
import { Portal } from '@/ui/overlay';
import { I18Text } from '@/ui/text/I18Text';
import { COLOR } from '@/ui/theme';

/** A browser's newest version comes with the page. */
function update(): void {
  if (device.platform === 'web') return restart();
  Linking.openURL(settings.storePage).catch((error: unknown) => console.warn('[VERSION] no store page', error));
}

/** There is no way around it: an app that is too old would only fail later. */
export default function ForceUpdateView() {
  const { t } = useTranslation();
  return (
    <Portal layer="update">
      <View style={StyleSheet.absoluteFill}>
        <Motion
          isShown
          from="bottom"
          style={styles.screen}
          role="dialog"
          aria-modal
          aria-label={t('common.forceUpdateTitle')}
        >
          <View style={styles.texts}>
            <Icon icon="forceUpdate" />
            <I18Text tx="common.forceUpdateTitle" weight="medium" size="lg" align="center" />
            <I18Text tx="common.forceUpdateSubtitle" size="md" align="center" />
          </View>
          <View style={styles.action}>
            <MainButton label="Update now!" look="blue" onPress={update} />
          </View>
        </Motion>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLOR.white },
  texts: { alignItems: 'center', gap: SPACE.blocks, paddingHorizontal: SPACE.page },
  action: { width: isTablet ? '40%' : '100%', paddingTop: 24, paddingHorizontal: 32 },
});
