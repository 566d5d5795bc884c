/** Whose account a social sign-in uses. */
export const AuthSocialType = { GOOGLE: 2, FACEBOOK: 3, APPLE: 4 } as const;
export type AuthSocialType = (typeof AuthSocialType)[keyof typeof AuthSocialType];
