import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';
import { CloseButton, I18Text, MainButton, Overlay } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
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
        <CloseButton hasDisc onPress={onDismiss} style={[styles.close, { top: insets.top + 16 }]} />
        <I18Text tx={title} size={24} weight="medium" color={COLOR.white} align="center" role="heading" />
        <I18Text tx={description} color={COLOR.white} align="center" style={styles.description} />
        <View style={styles.buttons}>
          <MainButton tx="permissions.goToSettings" onPress={onPress} />
          <MainButton tx="common.cancel" look="outline" onPress={onDismiss} />
        </View>
      </BlurView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: SPACE.dialog },
  close: { position: 'absolute', start: 16 },
  description: { maxWidth: 480 },
  buttons: { width: isTablet ? '30%' : '100%', gap: 12, marginTop: 20 },
});
