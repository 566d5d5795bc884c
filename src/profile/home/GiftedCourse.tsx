import { StyleSheet, View } from 'react-native';

import type { MenuItem } from '@/core/model/records';
import { useTranslation } from '@/i18n';
import { getAppLanguage } from '@/platform/storage';
import { $router } from '@/shell/router';
import { Collapse, I18Text, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { SettingItemView } from '../rows/SettingItemView';
import { giftedPage } from './giftedPage';

type Page = MenuItem['children'][number];

interface GiftedCourseProps {
  pages: readonly Page[];
  isOpen: boolean;
  onToggle: () => void;
}

const open = ({ embed_url }: Page) => $router.push('Browser', { url: giftedPage(embed_url, getAppLanguage()) });

/** A course that the learner was given: its page, or the list of its pages. */
export function GiftedCourse({ pages, isOpen, onToggle }: GiftedCourseProps) {
  const { t } = useTranslation();
  const [first, ...others] = pages;
  const row = { iconName: 'gift', title: t('profile.setting.gifted_course') } as const;
  if (first && others.length === 0) return <SettingItemView {...row} onPress={() => open(first)} />;
  return (
    <>
      <SettingItemView {...row} isOpen={isOpen} onPress={onToggle} />
      <Collapse isOpen={isOpen}>
        {pages.map((page, at) => (
          <Touch key={at} role="button" onPress={() => open(page)} style={styles.page}>
            <View style={styles.dot} />
            <I18Text text={page.name} weight="medium" style={styles.name} />
          </Touch>
        ))}
      </Collapse>
    </>
  );
}

const styles = StyleSheet.create({
  /** The dots stand below the row's icon, the names below its title. */
  page: { flexDirection: 'row', alignItems: 'center', gap: 21, minHeight: 44, paddingStart: 9, paddingVertical: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: COLOR.primary[500] },
  name: { flex: 1 },
});
