import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { AVATAR_DEFAULT_IMAGE } from '@/shell/router';
import { Avatar, I18Text, Icon, Touch } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

const SIZE = 72;

interface AvatarFieldProps {
  uri?: string | null;
  /** How much of a new picture has been sent. */
  percent?: number;
  onPress: () => void;
}

/** The learner's picture. A press changes it. */
export function AvatarField({ uri, percent, onPress }: AvatarFieldProps) {
  const { t } = useTranslation();
  const hasPicture = uri && uri !== AVATAR_DEFAULT_IMAGE;
  return (
    <Touch role="button" aria-label={t('chat.choosePhoto')} onPress={onPress} style={styles.button}>
      {hasPicture ? (
        <>
          <Avatar uri={uri} size={SIZE} />
          {percent === undefined && (
            <View style={styles.badge}>
              <Icon icon="camera" size={14} color={COLOR.white} />
            </View>
          )}
        </>
      ) : (
        <View style={[styles.disc, styles.empty]}>
          <Icon icon="camera" size={28} color={COLOR.blue} />
        </View>
      )}
      {percent !== undefined && (
        <View style={[styles.disc, styles.progress]} role="progressbar" aria-valuenow={percent}>
          <I18Text text={`${percent}%`} weight="bold" color={COLOR.white} />
        </View>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  disc: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, alignItems: 'center', justifyContent: 'center' },
  empty: { backgroundColor: COLOR.bluer[100] },
  /** Dark enough to read white on any picture. */
  progress: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.55)' },
  badge: {
    position: 'absolute',
    end: -4,
    bottom: -2,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 2,
    borderColor: COLOR.white,
    backgroundColor: INK.blue,
  },
});
