import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

/** "Lesson 3", in every language, for the third topic of a course. */
export const LessonLabel = ({ index }: { index: number }) => (
  <I18Text size="xs" color={COLOR.gray[700]}>
    Lesson <I18Text text={String(index + 1)} size="xs" weight="medium" color={COLOR.gray[700]} />
  </I18Text>
);
