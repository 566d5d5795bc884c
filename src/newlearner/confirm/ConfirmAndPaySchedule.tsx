import { StyleSheet, View } from 'react-native';

import { dayFormatDaily, lessonHours } from '@/core/dates/labels';
import { useIsTrialLesson, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { dollarText } from '@/core/text';
import { type ModalRoutes, useClosePage } from '@/shell/router';
import { showPlans } from '@/shell/router/showPlans';
import { CloseButton, Divider, I18Text, ImageModal, KeyboardScrollView, Screen, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useShare } from '@/ui/layout/useShare';
import { COLOR, INK } from '@/ui/theme';

import { LessonFact } from '../booked/LessonFact';
import { TeacherName } from '../booked/TeacherName';
import { PaymentMethods } from './PaymentMethods';
import { Price } from './Price';
import { usePayment } from './usePayment';

type Lesson = NonNullable<ModalRoutes['PaySchedule']>;

/** What was chosen, what it costs, and the payment. As a page of its own it gets the lesson with the route. */
export default function ConfirmAndPaySchedule({ route, ...given }: Lesson & { route?: { params?: Lesson } }) {
  const { isTrialLesson } = useIsTrialLesson();
  const lesson = route?.params ?? given;
  const pay = usePayment(lesson);
  const width = useShare('50%');
  if (isTrialLesson) {
    return (
      <View style={styles.page}>
        <Choice {...lesson} />
        <View style={[styles.foot, { width }]}>
          <PaymentMethods onPick={pay} />
        </View>
      </View>
    );
  }
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <PageHead />
      <Choice {...lesson} />
      <Touch role="link" onPress={showPlans} style={[styles.foot, styles.plans, { width }]}>
        <I18Text tx="global.viewAllPlan" weight="medium" color={INK.orange} />
      </Touch>
    </Screen>
  );
}

function PageHead() {
  const close = useClosePage();
  return (
    <View style={styles.head}>
      <CloseButton onPress={close} />
      <I18Text tx="global.confirmAndPay" role="heading" size="md" weight="bold" align="center" style={styles.title} />
      <View style={styles.side} />
    </View>
  );
}

function Choice({ topic, mod, selectedTime, selectedDay = selectedTime }: Lesson) {
  const price = dollarText(useSetUpTrialLesson().packageSchedule?.package_info?.initial_price.price);
  const width = useShare('50%');
  return (
    <KeyboardScrollView style={styles.page} contentContainerStyle={[styles.content, { width }]}>
      <View style={styles.card}>
        <LessonFact icon="iconWork" tx="common.topic">
          <ImageModal disabled source={topic?.topic_image} resizeMode="cover" style={styles.picture} />
          <I18Text text={topic?.topic_title} weight="medium" numberOfLines={2} />
        </LessonFact>
        <Divider />
        <LessonFact icon="timeGlobal" tx="common.time">
          {selectedTime && selectedDay ? (
            <I18Text text={`${lessonHours(selectedTime)}, ${dayFormatDaily(selectedDay)}`} weight="medium" />
          ) : null}
        </LessonFact>
        <Divider />
        <LessonFact icon="user" tx="common.teacher">
          <TeacherName name={mod?.name} avatar={mod?.avatar} country={mod?.country} size={40} />
        </LessonFact>
      </View>
      {price && (
        <View style={styles.card}>
          <Price price={price} />
        </View>
      )}
      <I18Text tx="global.youCanCancel12Hours" size="xs" color={COLOR.gray[700]} />
    </KeyboardScrollView>
  );
}

const column = { alignSelf: 'center', maxWidth: isTablet ? undefined : 512 } as const;

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACE.page, paddingVertical: 12 },
  title: { flex: 1 },
  side: { width: 24 },
  content: { ...column, gap: SPACE.blocks, padding: SPACE.page },
  card: {
    gap: SPACE.blocks,
    padding: SPACE.card,
    borderWidth: 1,
    borderColor: COLOR.gray[150],
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  picture: { width: '100%', aspectRatio: 2, marginBottom: 8, borderRadius: 12 },
  foot: { ...column, paddingHorizontal: SPACE.page, paddingVertical: 12 },
  plans: { alignItems: 'center' },
});
