import { StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { VideoView } from '@/platform/media';
import { hideNavigationBar } from '@/platform/systemBars';
import { BottomSheet, I18Text, MainButton, useShownSheet } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import type { OwnCamera } from './OwnCamera';

/** The learner sees what the others are going to see, and decides. Every other way out of the sheet is a no. */
export function CameraPreviewModal({ camera }: { camera: OwnCamera }) {
  const { t } = useTranslation();
  const isWide = useIsWide();
  const isTrying = useStateOf(camera.state) === 'preview';
  const sheet = useShownSheet(isTrying);

  const dismissed = () => {
    if (camera.state.get() === 'preview') camera.turnOff();
    hideNavigationBar(true);
  };
  return (
    <BottomSheet ref={sheet} label={t('permissions.cameraTitle')} onDismiss={dismissed}>
      <View style={[styles.content, isWide && styles.wide]}>
        <View style={styles.texts}>
          <I18Text tx="permissions.cameraTitle" size="md" weight="medium" align="center" role="heading" />
          <I18Text tx="permissions.cameraSubtitle" align="center" />
        </View>
        <View style={[styles.picture, isWide && styles.beside]}>{isTrying && <VideoView uid={0} />}</View>
        <View style={styles.buttons}>
          <MainButton tx="common.cancel" look="quiet" onPress={camera.turnOff} style={styles.button} />
          <MainButton tx="common.ok" look="blue" onPress={camera.accept} style={styles.button} />
        </View>
      </View>
    </BottomSheet>
  );
}

const WIDTH = 180;
const HEIGHT = (WIDTH * 4) / 3;
const EDGE = 20;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACE.blocks, padding: EDGE, paddingTop: 8 },
  /** The picture moves to the side of the others, and keeps its place in the tree: it would go dark for a moment. */
  wide: { justifyContent: 'center', minHeight: HEIGHT + EDGE + 8, paddingStart: WIDTH + 2 * EDGE },
  beside: { position: 'absolute', top: 8, start: EDGE },
  texts: { gap: 4 },
  picture: { width: WIDTH, height: HEIGHT, borderRadius: 16, overflow: 'hidden', backgroundColor: COLOR.gray[800] },
  buttons: { flexDirection: 'row', gap: 12, alignSelf: 'stretch' },
  button: { flex: 1, minWidth: 0 },
});
