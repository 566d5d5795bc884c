import { type Envelope, expectSuccess } from '@/core/http';

export const HOME = ['Home'];

/** Stays as it is until the home is refreshed, and through a refresh that fails. */
export const homeQuery = <T>(name: string, ask: () => Promise<Envelope<T>>) => ({
  queryKey: [...HOME, name],
  queryFn: () => ask().then(expectSuccess),
  staleTime: Infinity,
});
