/** Where a browser finds what the service has beside its API. */
export const serviceAddress = (path: string): URL => new URL(path, process.env.EXPO_PUBLIC_API_URL || location.origin);
