import type { ReactNode } from 'react';

import { FailureView } from '@/ui';

interface AwaitedProps {
  query: { isFetching: boolean; refetch: () => Promise<unknown> };
  /** What it will look like. */
  children: ReactNode;
}

/** Stands for a list that is on its way, or asks for it again. */
export const Awaited = ({ query: { isFetching, refetch }, children }: AwaitedProps) =>
  isFetching ? children : <FailureView isQuiet onRetry={() => void refetch()} />;
