import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { type MarketingEvent, TrackingService } from '@/shell/tracking';
import { I18Text, Icon, KeyboardScrollView, MainButton, useReadInFront } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useSharedTop } from '@/ui/layout/useSharedTop';
import { COLOR } from '@/ui/theme';

import { useRegisterInfoPackage } from './useRegisterInfoPackage';

interface QuestionPageProps {
  isInFront: boolean;
  titleTx: TranslationKey;
  /** Tells that the learner has come here. */
  event?: MarketingEvent;
  canLeave: boolean;
  isBusy?: boolean;
  /** Without it the button leads to the next question. */
  onNext?: () => void;
  children: ReactNode;
}

/** The frame of each question: what is asked, the answers, and below them the way on. */
export function QuestionPage({ isInFront, titleTx, event, canLeave, isBusy, onNext, children }: QuestionPageProps) {
  const { path, next } = useRegisterInfoPackage();
  const title = useReadInFront(isInFront);
  const top = useSharedTop(HIGHEST);
  useEffect(() => {
    if (event) void TrackingService.logMKT(event, path.isGlobal);
  }, [event, path]);
  return (
    <View style={styles.page}>
      <KeyboardScrollView
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingTop: 8 + top }]}
        showsVerticalScrollIndicator={false}
      >
        <View ref={title} accessible role="heading" style={styles.title}>
          <I18Text tx={titleTx} weight="bold" size={24} align="center" />
        </View>
        {children}
      </KeyboardScrollView>
      <View style={styles.foot}>
        <MainButton tx="slide.buttonNext" disabled={!canLeave} isLoading={isBusy} onPress={onNext ?? next}>
          <Icon icon="caretRight" color={COLOR.gray[900]} containerStyle={styles.caret} />
        </MainButton>
      </View>
    </View>
  );
}

const WIDTH = 500;
/** Of the page with the most answers, with the bar above and the button below them. */
const HIGHEST = 664;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDTH,
    gap: 12,
    padding: SPACE.dialog,
  },
  title: { paddingBottom: 12 },
  foot: { alignSelf: 'center', width: '100%', maxWidth: WIDTH, paddingHorizontal: SPACE.dialog, paddingVertical: 16 },
  caret: { position: 'absolute', end: 20, top: 13, pointerEvents: 'none' },
});
