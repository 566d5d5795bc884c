import { StyleSheet, View } from 'react-native';

import type { MenuItem } from '@/core/model/records';
import { useTranslation } from '@/i18n';
import { getAppLanguage } from '@/platform/storage';
import { $router } from '@/shell/router';
import { Collapse, I18Text, Icon, Touch } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { menuRow } from '../rows/menuRow';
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
  const title = t('profile.setting.gifted_course');
  if (first && others.length === 0) {
    return <SettingItemView iconName="gift" title={title} onPress={() => open(first)} />;
  }
  return (
    <>
      <Touch role="button" aria-expanded={isOpen} onPress={onToggle} style={menuRow}>
        <Icon icon="gift" size={24} />
        <I18Text text={title} style={styles.text} />
        <Icon icon={isOpen ? 'arrowdown' : 'arrowRight'} size={20} color={INK.gray} />
      </Touch>
      <Collapse isOpen={isOpen}>
        {pages.map((page, at) => (
          <Touch key={at} role="button" onPress={() => open(page)} style={menuRow}>
            <View style={styles.dot} />
            <I18Text text={page.name} size="xs" weight="medium" style={styles.text} />
          </Touch>
        ))}
      </Collapse>
    </>
  );
}

const styles = StyleSheet.create({
  /** It takes the room of an icon. */
  dot: { width: 6, height: 6, marginHorizontal: 9, borderRadius: 3, backgroundColor: COLOR.primary[500] },
  text: { flex: 1 },
});
