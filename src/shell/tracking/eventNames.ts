/** Names of diagnostic and product events, for `TrackingService.log`. */
export const TavoTrackingEventName = {
  USER_TALKING_TIME: 'USER_TALKING_TIME',
  APP_OPEN: 'app_open',
  AGORA_ERROR: 'AGORA_ERROR',
  ROOM_START_INFO: 'room_start_info',
  REGISTER_DEMO_CLASS: 'register_demo_class',
  ADVICE_SUBMIT: 'advice_submit',
  MQTT_ERROR: 'MQTT_ERROR',
  MQTT_RECONNECT_SUCCESS: 'MQTT_RECONNECT_SUCCESS',
  AGORA_CONNECT_ERROR: 'AGORA_CONNECT_ERROR',
  PERMISSION_NOTIFICATION_STATUS: 'PERMISSION_NOTIFICATION_STATUS',
  MICROPHONE_ON: 'MICROPHONE_ON',
  MICROPHONE_OFF: 'MICROPHONE_OFF',
  UPDATE_SUCCESS: 'APP_UPDATE_SUCCESS',
  UPDATE_FAILURE: 'APP_UPDATE_FAILURE',
} as const;

/** What becomes of a call screen, for `TrackingService.log`. */
export const TrackingCallAction = {
  started: 'CALLKIT_STARTED',
  answered: 'CALLKIT_ANSWERED',
  ended: 'CALLKIT_ENDED',
} as const;

/** Names for `TrackingService.marketing`. */
export const TrackingEvents = {
  Signup_worker_Parent_engage10s: 'Signup_engage_tens',
  Engage_democlass_click: 'Engage_democlass_click',
  Engage_testclass_click: 'Engage_testclass_click',
  Engage_viewroadmap: 'Engage_viewroadmap',
  Engage_dailytopic_click: 'Engage_dailytopic_click',
  Engage_listen_click: 'Engage_listen_click',
  User_view_signup_update_phone: 'User_view_signup_update_phone',
  User_done_verify_OTP: 'User_done_verify_OTP',
  User_view_signup_update_name: 'User_view_signup_update_name',
  User_finish_signup_process: 'User_finish_signup_process',
  User_finish_signup_process_2: 'User_finish_signup_process',
  Signup_worker: 'Signup_worker',
  Signup_Parent: 'Signup_Parent',
  Signup_other: 'Signup_other',
  Engage_testclass_join: 'Engage_testclass_join',
  Engage_listen_click_Demo: 'Engage_listen_click_Demo',
} as const;
