import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Image, RoundButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { keepKeyboard } from '../composer/keepKeyboard';
import { useTavoChatSendFile } from './TavoChatSendFileProvider';
import { UploadProgress } from './UploadProgress';

/** The pictures that the next message takes along, and whether more are on their way. */
export function ImagesSelected() {
  const { t } = useTranslation();
  const { images, uploadProgress, handleRemoveImage } = useTavoChatSendFile();
  if (images.length === 0 && uploadProgress === undefined) return null;
  return (
    <View {...keepKeyboard}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.strip}
      >
        {images.map((uri, index) => (
          <View key={uri}>
            <Image source={uri} style={styles.picture} />
            <RoundButton
              icon="close"
              size={14}
              diameter={20}
              backgroundColor={COLOR.white}
              accessibilityLabel={t('relation.remove')}
              onPress={() => handleRemoveImage(index)}
              containerStyle={styles.remove}
            />
          </View>
        ))}
        {uploadProgress !== undefined && <UploadProgress share={uploadProgress} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: SPACE.blocks, paddingHorizontal: SPACE.page, paddingTop: 18, paddingBottom: 4 },
  picture: { width: 40, height: 40, borderRadius: 20, borderWidth: 1, borderColor: COLOR.gray[300] },
  remove: { position: 'absolute', top: -6, end: -8, borderRadius: 22, boxShadow: '0 0 3px rgba(0, 0, 0, 0.35)' },
});
