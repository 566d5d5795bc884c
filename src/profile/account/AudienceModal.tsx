import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAudiences } from '@/core/queries/useAudiences';
import { useTranslation } from '@/i18n';
import { ChoiceList } from '@/signin';
import { BottomSheet, type BottomSheetRef, I18Text, Icon, Image, SheetHeader, Touch, useSheet } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';
import { choosesAtOnce } from '@/ui/touch/choosesAtOnce';

interface AudienceModalProps {
  ref: Ref<BottomSheetRef>;
  query: ReturnType<typeof useAudiences>;
  selectedID?: number | null;
  onSelected: (id: number) => void;
}

/** Who a learner can be. */
export function AudienceModal({ ref, query, selectedID, onSelected }: AudienceModalProps) {
  const { t } = useTranslation();
  const label = t('profile.profile_infomation.audience_select');
  const sheet = useSheet(ref);
  const close = () => sheet.current?.dismiss();
  const pick = (id: number) => {
    onSelected(id);
    close();
  };
  return (
    <BottomSheet ref={sheet} label={label}>
      <SheetHeader text={label} onClose={close} />
      <View role="radiogroup" {...choosesAtOnce} aria-label={label} style={[styles.rows, !query.data && styles.empty]}>
        <ChoiceList query={query}>
          {({ id, name, group_icon }) => (
            <Touch role="radio" aria-checked={id === selectedID} onPress={() => pick(id)} style={styles.row}>
              <Image source={group_icon} style={styles.picture} />
              <I18Text text={name} weight={id === selectedID ? 'medium' : 'normal'} style={styles.name} />
              {id === selectedID && <Icon icon="selectaudience" size={24} />}
            </Touch>
          )}
        </ChoiceList>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: SPACE.page, paddingBottom: 16 },
  /** Placeholders have no lines between them. */
  empty: { gap: 8, paddingTop: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: COLOR.gray[150],
  },
  picture: { width: 40, height: 40 },
  name: { flex: 1 },
});
