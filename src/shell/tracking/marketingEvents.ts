import { settings } from '@/core/config';

const KEYS = [
  'User_view_sign_up',
  'User_view_sign_up_Level',
  'User_view_sign_up_Goal',
  'User_view_sign_up_complete',
  'View_Topic_Test',
  'View_Topic_Test_5s',
  'Click_Topic_Test',
  'View_Teacher_Test',
  'View_Teacher_Test_5s',
  'Click_Teacher_Test',
  'View_Choose_Time_Test',
  'View_Confirm_Pay_Test',
  'User_Pay_Test_Fail_noclick',
  'User_Pay_Test_Fail_Click',
  'User_Pay_Test_Fail_engage_Pricing',
  'User_Pay_Test_Fail_engage_alltab',
  'User_Pay_Test_Done',
  'User_Pay_Test_Done_Engage',
  'User_Testclass_Join_fail',
  'User_Testclass_join_done',
  'User_Testclass_join_done_Detail',
  'User_Testclass_Done_engage_Pricing',
  'User_Testclass_Done_engage_Teacher',
  'User_Testclass_Done_engage_Topic',
  'User_Testclass_Done_engage_alltab',
  'User_Purchase_1month_Fail',
  'User_Purchase_1month_Done',
  'User_Purchase_3month_Fail',
  'User_Purchase_3month_Done',
  'User_Purchase_6month_Fail',
  'User_Purchase_6month_Done',
  'User_Purchase_all_Done',
  'Pay_user_Topic_Engage',
  'Pay_user_Teacher_Engage',
  'Pay_user_Vocab_Engage',
  'Pay_user_Account_Engage',
  'Pay_user_Course_Engage',
  'Pay_user_Course_Study',
  'Pay_user_Course_Study_5',
  'Upgrade_user_1month',
  'Upgrade_user_3month',
  'Upgrade_user_6month',
  'Noti_open',
  'Chat_support',
  'User_view_signup_update_phone',
  'User_view_verify_OTP',
  'User_view_signup_update_name',
  'User_click_Signup_worker',
  'User_click_Signup_Parent',
  'User_click_Signup_other',
  'testclass_user_confirm',
  'User_Testclass_sale_confirm',
  'User_Testclass_done_engage_topic',
  'User_Testclass_done_engage_course',
  'User_Testclass_done_engage_teacher',
  'Pay_user_engage_topic',
  'Pay_user_engage_teacher',
  'Pay_user_engage_course',
  'Pay_user_engage_group_talk',
  'Pay_user_engage_vocab',
  'user_engagement',
  'user_app_open',
  'user_app_remove',
  'user_app_update',
] as const;

export type MarketingEvent = (typeof KEYS)[number];

/** The analytics services take short names only, and some events are known to them under an older one. */
const OTHER_NAMES: Partial<Record<MarketingEvent, string>> = {
  User_view_sign_up: 'User_view_signup',
  User_view_sign_up_Level: 'User_view_signup_Level',
  User_view_sign_up_Goal: 'User_view_signup_Goal',
  User_view_sign_up_complete: 'User_view_signup_complete',
  View_Confirm_Pay_Test: 'View_Confirm_And_Pay_Test',
  User_Pay_Test_Fail_engage_Pricing: 'User_Pay_Test_Fail_engage_Pri',
  User_Pay_Test_Fail_engage_alltab: 'User_Pay_Test_Fail_engage_all',
  User_Testclass_join_done_Detail: 'User_Testclass_join_done_Detai',
  User_Testclass_Done_engage_Pricing: 'User_Testclass_Done_engage_Pri',
  User_Testclass_Done_engage_Teacher: 'User_Testclass_Done_engage_Tea',
  User_Testclass_Done_engage_Topic: 'User_Testclass_Done_engage_Top',
  User_Testclass_Done_engage_alltab: 'User_Testclass_Done_engage_all',
  User_view_signup_update_phone: 'view_signup_update_phone',
  User_Testclass_sale_confirm: 'User_Test_sale_confirm',
  User_Testclass_done_engage_topic: 'User_Test_done_engage_topic',
  User_Testclass_done_engage_course: 'User_Test_done_engage_course',
  User_Testclass_done_engage_teacher: 'Test_done_engage_teacher',
};

/** Names of marketing events by the keys that senders use. */
export const MarketingEventsDict = Object.fromEntries(KEYS.map((key) => [key, OTHER_NAMES[key] ?? key])) as Record<
  MarketingEvent,
  string
>;

export const genTrackingEventName = (name: string): string => `RN_${name}_Android`;

/** Both names of an event, by the learner's path. A key built from data may name no event. */
export function getEvents(key: string, isGlobal: boolean): string[] {
  const name = MarketingEventsDict[key as MarketingEvent];
  if (!name) return [];
  const { global, vietnam } = settings.marketingPrefix;
  const full = `${isGlobal ? global : vietnam}_${name}`;
  return [`${full}_Android`, full];
}
