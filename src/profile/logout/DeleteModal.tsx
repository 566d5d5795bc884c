import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { BulletText, I18Text, I18TextMarkdown, MainButton, Overlay } from '@/ui';
import { COLOR } from '@/ui/theme';

import { deleteAccount } from './deleteAccount';

const LOSSES = ['delete.title2', 'delete.title3', 'delete.title4'] as const;

interface DeleteModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Warns of what is lost before an account is deleted. */
export function DeleteModal({ isVisible, onClose }: DeleteModalProps) {
  const { t } = useTranslation();
  const user = useUserInfo();
  const { isBusy, run } = useTask(() => deleteAccount().then(onClose));
  // Once it is asked for there is no way back, and none may seem to be there.
  const close = isBusy ? undefined : onClose;
  return (
    <Overlay
      isShown={isVisible}
      onClose={close}
      from="fade"
      dim={0.5}
      label={t('delete.sub_title')}
      style={styles.place}
    >
      <ScrollView style={styles.frame}>
        <Pressable style={styles.card} onPress={close} accessible={false} tabIndex={-1}>
          <I18Text tx="delete.sub_title" weight="medium" size="md" align="center" role="heading" />
          <I18TextMarkdown
            tx="delete.delete_account"
            txOptions={{ name: user?.name ?? '' }}
            align="center"
            sizes={{ body: 'sm' }}
          />
          <I18Text tx="delete.title1" weight="medium" />
          {LOSSES.map((key) => (
            <BulletText key={key} text={t(key)} />
          ))}
          <MainButton tx="delete.delete" look="danger" isLoading={isBusy} onPress={() => void run()} />
          <MainButton tx="profile.friends.cancel" look="quiet" disabled={isBusy} onPress={close} />
        </Pressable>
      </ScrollView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  place: { width: '92%', maxWidth: 340, maxHeight: '96%' },
  frame: { flexGrow: 0, borderRadius: 16, backgroundColor: COLOR.white },
  card: { gap: 12, padding: 20 },
});
