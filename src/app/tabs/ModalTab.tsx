import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/store';
import { type TranslationKey, useTranslation } from '@/i18n';
import { $router, type Destination } from '@/shell/router';
import { BottomSheet, type BottomSheetRef, I18Text, Icon, type IconName, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

interface Row {
  icon: IconName;
  label: TranslationKey;
  to: Destination;
  testID?: string;
}

const ROWS = {
  chat: { icon: 'chatTab', label: 'tabbar.chat', to: ['Chat'] },
  groupTalk: { icon: 'userGroup', label: 'tabbar.groupTalk', to: ['GroupTalkScreen'], testID: 'groupTalk' },
  vocab: { icon: 'bookmark3', label: 'tabbar.saved', to: ['VocabScreen'] },
  profile: { icon: 'profileTab', label: 'tabbar.profile', to: ['ProfileScreen'] },
} as const satisfies Record<string, Row>;

export type MoreRow = keyof typeof ROWS;

export interface ModalTabRef {
  /** Opens the sheet, or closes an open one. */
  open: () => void;
  close: () => void;
}

interface ModalTabProps {
  ref: Ref<ModalTabRef>;
  bottomInset: number;
  tabBarsMore?: readonly MoreRow[];
}

const DEFAULT_ROWS: readonly MoreRow[] = ['chat', 'groupTalk', 'vocab'];

/** What the tab "See more" opens above the tab bar. Any way to another page closes it. */
export function ModalTab({ ref, bottomInset, tabBarsMore = DEFAULT_ROWS }: ModalTabProps) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const route = useAppSelector((state) => state.NavigationState.current);

  const close = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.toggle(), close }));
  useEffect(close, [route]);

  const go = ({ to }: Row) => {
    close();
    $router.push(...to);
  };
  return (
    <View style={[styles.area, { bottom: bottomInset }]} pointerEvents="box-none">
      <BottomSheet ref={sheet} isInPlace hasHandle={false} label={t('tabbar.more')}>
        {tabBarsMore
          .map((key): Row | undefined => ROWS[key])
          .map(
            (row, index) =>
              row && (
                <Touch
                  key={row.label}
                  role="button"
                  testID={row.testID}
                  style={[styles.row, index > 0 && styles.next]}
                  onPress={() => go(row)}
                >
                  <Icon icon={row.icon} size={24} />
                  <I18Text tx={row.label} weight="medium" style={styles.label} />
                </Touch>
              ),
          )}
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  area: StyleSheet.absoluteFill,
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 16,
    marginHorizontal: SPACE.page,
  },
  next: { borderTopWidth: 1, borderTopColor: COLOR.gray[200] },
  label: { marginHorizontal: 16 },
});
