/** Offered but not used yet. Lint refuses every other export that nothing uses; what is used needs no place here. */
export { FriendStatusButton } from '@/chat';
export { defaultLocale, USER_AGENT } from '@/core/http/headers';
export { MenuItemID, MessageStatus, SaveMessageStatus } from '@/core/model/enums';
export { errorCodeName } from '@/core/model/errorCodes';
export { transformTopicDetailToTopic } from '@/core/model/transformTopicDetailToTopic';
export {
  fetchListBanner,
  fetchListHashtag,
  fetchListSuggestMod,
  fetchTopicHashtagById,
  fetchTopicLastest,
  fetchTopicNotDoneQuiz,
  fetchTopicSuggest,
} from '@/core/queries/dailyQueries';
export { updateUserWorkFlow } from '@/core/store/navigationSlice';
export { NoteActions } from '@/core/store/noteSlice';
export { friendStatsAdapter, modStatsAdapter, selectFriendSuggestById } from '@/core/store/relationSlice';
export { useIsUserPurchasedCourseMonthAny } from '@/core/store/segments';
export { SetUpTrialLessonThunk } from '@/core/store/trialLessonSlice';
export { fetchTeacherBlock, fetchTeacherFavourite } from '@/core/store/userSlice';
export {
  genTrackingEventName,
  getEvents,
  MarketingEventsDict,
  TrackingCallAction,
  type TrackingEventRecord,
} from '@/shell/tracking';
export { $sizeStyles, Button, lottieRegistry } from '@/ui';
export { BOTTOMSHEET_MARGIN_HORIZONTAL, isTabletMini } from '@/ui/layout/deviceLayout';
export { INFO_MAX_WIDTH, PADDING_WIDTH } from '@/ui/layout/useMaxDimensions';
export type { LocalSoundKey } from '@/ui/sounds';
export { colors, customFontsToLoad, globalStyles, spacing, timing, typography } from '@/ui/theme';

export { LogoutModal } from './profile/logout/LogoutModal';
