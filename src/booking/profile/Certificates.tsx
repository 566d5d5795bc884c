/*
 * Draws a small square picture that opens an image viewer over the whole list of addresses. The
 * viewer is an element of its own, drawn beside the button and not within it.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, Image, Touch, useImageViewer } from '@/ui';
import { COLOR } from '@/ui/theme';

/** The first certificate, and how many more there are. A press opens all of them. */
export function Certificates({ urls }: { urls: readonly string[] }) {
  const { t } = useTranslation();
  const label = t('modInfo.certificate');
  const { open, viewer } = useImageViewer(urls, label);
  // Three addresses give `+2`. A single one gives 0 and no shade. `Facts` leaves this component
  // out when the list is empty.
  const others = urls.length - 1;
  return (
    <>
      <Touch role="button" aria-label={`${label} (${urls.length})`} onPress={() => open()} style={styles.picture}>
        <Image source={urls[0]} style={StyleSheet.absoluteFill} />
        {others > 0 && (
          <View style={styles.shade}>
            <I18Text text={`+${others}`} weight="medium" size="md" color={COLOR.white} />
          </View>
        )}
      </Touch>
      {viewer}
    </>
  );
}

/**
 * `overflow: 'hidden'` cuts both the picture and the shade to the round corners, as they fill the
 * square absolutely.
 */
const styles = StyleSheet.create({
  picture: { width: 64, height: 64, borderRadius: 8, overflow: 'hidden' },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
