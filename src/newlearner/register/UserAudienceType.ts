/** Those that the app knows by number; the service may offer others. */
export const UserAudienceType = {
  UNKNOWN: 0,
  PARENT: 10000,
  PRIMARY_SCHOOL: 11000,
  SECONDARY_SCHOOL: 12000,
  HIGH_SCHOOL: 13000,
  STUDENT: 14000,
  WORKER: 15000,
  OTHER: 16000,
} as const;
