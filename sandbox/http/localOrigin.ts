const LOOPBACK = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Whether a request comes from a page of this machine, whatever its port, or from no page at all. */
export const isLocalOrigin = (origin: string | undefined): boolean => !origin || LOOPBACK.test(origin);
