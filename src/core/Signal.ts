export { Signal } from '@/platform/Signal';
