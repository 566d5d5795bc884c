import { UserLevel } from '@/core/model/enums';
import { useAppLevel, useUserInfo } from '@/core/store/accessors';

/** Whose level isn't known yet has the one of a test. */
export const useTopicLevel = (): number => useAppLevel(useUserInfo()?.level)?.topic_level ?? UserLevel.TEST;
