import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** Something that the service is asked for. */
export interface Question {
  isFetching: boolean;
  isError: boolean;
  refetch: () => Promise<unknown>;
}

/** A tab stays mounted: what could not be had is asked for again when the learner comes back to it. */
export function useRetryOnReturn(...questions: Question[]): void {
  const latest = useRef(questions);
  useEffect(() => {
    latest.current = questions;
  });
  useFocusEffect(
    useCallback(() => {
      for (const { isError, refetch } of latest.current) if (isError) void refetch();
    }, []),
  );
}
