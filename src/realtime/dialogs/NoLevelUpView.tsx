import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { UserPopup } from '@/core/model/afterLessonRecords';
import { useAppLevel } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { BGTextButton, EmbeddedPage, I18Text, MainButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

import { usePopup } from '../popups/usePopup';
import { DialogPicture } from './DialogPicture';
import { markLevelResultRead } from './markLevelResultRead';
import { useRatingPage } from './useRatingPage';

const LESSONS_TO_NEXT_TEST = 6;

/** A level test that left the learner where they were, or below what the course takes. */
export function NoLevelUpView({ data }: { data: UserPopup }) {
  const { t } = useTranslation();
  const { hidePopup } = usePopup();
  const { maxWidth, maxHeight, insets } = useMaxDimensions();
  const { level = 0, level_history_id: historyId } = data.data?.level_up ?? {};
  const page = useRatingPage(historyId);
  const [isPageOpen, setPageOpen] = useState(false);

  useEffect(() => markLevelResultRead(data), [data]);

  const size = { width: maxWidth, height: maxHeight, paddingTop: insets.top, paddingBottom: insets.bottom };
  return (
    <View style={[styles.panel, size, isTablet && !isPageOpen && styles.card]}>
      {isPageOpen ? (
        <EmbeddedPage {...page} label={t('common.action_detail')} />
      ) : (
        <ScrollView contentContainerStyle={styles.result}>
          <DialogPicture icon="tavoFail" size={180} />
          <ResultText level={level} />
          {!!historyId && (
            <BGTextButton
              tx="common.action_detail"
              backgroundStyle="yellow"
              weight="medium"
              style={styles.detail}
              onPress={() => setPageOpen(true)}
            />
          )}
        </ScrollView>
      )}
      <View style={styles.foot}>
        <MainButton tx="common.ok" look="blue" onPress={() => hidePopup()} />
      </View>
    </View>
  );
}

function ResultText({ level }: { level: number }) {
  const name = useAppLevel(level)?.name ?? '';
  const isUnqualified = level < 0;
  return (
    <>
      <I18Text
        tx={isUnqualified ? 'common.level_up_unqualified_title' : 'common.level_up_small'}
        txOptions={{ level: name }}
        size="lg"
        weight="bold"
        align="center"
        role="heading"
      />
      <I18Text
        tx={isUnqualified ? 'common.level_up_unqualified_detail' : 'common.level_up_small_des'}
        txOptions={{ lesson: LESSONS_TO_NEXT_TEST }}
        color={COLOR.gray[700]}
        align="center"
        style={styles.advice}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: COLOR.white },
  card: { width: 500, height: 560 },
  result: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE.blocks, padding: SPACE.dialog },
  advice: { maxWidth: 400 },
  detail: { height: 44, minWidth: 160 },
  foot: { width: '100%', maxWidth: 448, alignSelf: 'center', padding: SPACE.dialog },
});
