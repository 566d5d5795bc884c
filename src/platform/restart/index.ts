import type { Restart } from './types';

export const restart: Restart = () => location.reload();
