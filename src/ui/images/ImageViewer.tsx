import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';

import { Icon } from '../icons';
import { Overlay } from '../overlay';
import { COLOR } from '../theme';
import { Image } from './Image';
import { useZoom } from './useZoom';

export interface ImageViewerProps {
  uri: string;
  label?: string;
  isShown: boolean;
  onClose: () => void;
  onGone: () => void;
}

/** One picture over the whole screen, to look at closely. */
export default function ImageViewer({ uri, label, isShown, onClose, onGone }: ImageViewerProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const { placement, pull, handlers } = useZoom(onClose);
  const transform = [{ translateX: placement.x }, { translateY: placement.y + pull }, { scale: placement.scale }];
  return (
    <Overlay isShown={isShown} onClose={onClose} onGone={onGone} dim={1} label={label}>
      <View style={{ width: window.width, height: window.height }} {...handlers}>
        <View style={[styles.picture, { transform }]}>
          <Image source={uri} resizeMode="contain" style={styles.picture} accessibilityLabel={label} />
        </View>
      </View>
      <Icon
        icon="close"
        size={28}
        color={COLOR.white}
        accessibilityLabel={t('common.action_close')}
        onPress={onClose}
        containerStyle={[styles.close, { top: top + 16 }]}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1 },
  close: { position: 'absolute', right: 16, padding: 4, borderRadius: 20, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
