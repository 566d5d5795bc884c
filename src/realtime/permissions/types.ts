/** What screens ask before they need the microphone or notifications (`usePermissionsGuard()`). */
export interface PermissionChecks {
  /** False after a refusal; the guard then covers the app and leads to the settings. */
  checkMicroPermission(): Promise<boolean>;
  checkNotificationPermission(): Promise<boolean>;
}
