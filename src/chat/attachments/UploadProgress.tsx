import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

const SIZE = 40;

/** A disc that fills from below while pictures are stored. `share` is from 0 to 1. */
export function UploadProgress({ share }: { share: number }) {
  const { t } = useTranslation();
  const percent = Math.round(share * 100);
  return (
    <View
      role="progressbar"
      aria-label={t('chat.pending')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.disc}
    >
      <View style={[styles.level, { height: `${percent}%` }]} />
      <Icon icon="icShare" size={14} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: COLOR.gray[100],
  },
  level: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: COLOR.primary[500], opacity: 0.5 },
});
