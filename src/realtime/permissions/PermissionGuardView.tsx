import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';
import { ActivityButton, I18Text, Icon } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { Overlay } from '@/ui/overlay';
import { COLOR } from '@/ui/theme';

interface PermissionGuardViewProps {
  show: boolean;
  title: TranslationKey;
  description: TranslationKey;
  /** Goes to the settings. */
  onPress: () => void;
  onDismiss: () => void;
}

/** Covers the app while a permission that it needs is refused. */
export function PermissionGuardView({ show, title, description, onPress, onDismiss }: PermissionGuardViewProps) {
  const { t } = useTranslation();
  const { screenWidth, screenHeight, insets } = useMaxDimensions();
  return (
    <Overlay isShown={show} onClose={onDismiss} from="fade" dim={0.6} label={t(title)}>
      <BlurView intensity={60} tint="dark" style={[styles.cover, { width: screenWidth, height: screenHeight }]}>
        <Icon
          icon="close"
          size={24}
          color={COLOR.white}
          accessibilityLabel={t('common.action_close')}
          onPress={onDismiss}
          containerStyle={[styles.close, { top: insets.top + 16 }]}
        />
        <I18Text tx={title} size={24} weight="medium" color={COLOR.white} align="center" role="heading" />
        <I18Text tx={description} color={COLOR.white} align="center" style={styles.description} />
        <View style={styles.buttons}>
          <ActivityButton
            tx="permissions.goToSettings"
            weight="medium"
            color={COLOR.white}
            backgroundColor={COLOR.primary[500]}
            style={styles.button}
            onPress={onPress}
          />
          <ActivityButton
            tx="common.cancel"
            weight="medium"
            color={COLOR.white}
            style={[styles.button, styles.outlined]}
            onPress={onDismiss}
          />
        </View>
      </BlurView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  close: {
    position: 'absolute',
    left: 16,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  description: { maxWidth: 480 },
  buttons: { width: isTablet ? '30%' : '100%', gap: 12, marginTop: 20 },
  button: { height: 50, borderRadius: 25 },
  outlined: { borderWidth: 1, borderColor: COLOR.white },
});
