export { CrashGuard } from './CrashGuard';
export { SentryProvider } from './SentryProvider';
export { startCrashReports } from './startCrashReports';
