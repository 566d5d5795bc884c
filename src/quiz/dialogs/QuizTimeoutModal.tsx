import { MainButton } from '@/ui';

import { QuizDialog } from './QuizDialog';

/** The time is over: only the score is left. */
export const QuizTimeoutModal = ({ isShow, onPress }: { isShow: boolean; onPress: () => void }) => (
  <QuizDialog isShow={isShow} icon="qTimeout" iconSize={80} title="Đã hết thời gian làm bài">
    <MainButton label="Xem kết quả" onPress={onPress} />
  </QuizDialog>
);
