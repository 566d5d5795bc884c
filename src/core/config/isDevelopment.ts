/** Set by the builds that talk to the local service; a released app has no workbench. */
export const isDevelopment = process.env.EXPO_PUBLIC_WORKBENCH === '1';
