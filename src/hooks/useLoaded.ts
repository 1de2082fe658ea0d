import { useCallback, useEffect, useRef, useState } from 'react';
import { refused } from '../services/refused';
import { useScreenFocus } from './useScreenFocus';

type Answer<Data> = { state: 'waiting' | 'failed'; data?: undefined } | { state: 'there'; data: Data };

export type Loaded<Data> = Answer<Data> & {
  /** After a failure the page waits anew; what is there stays until something newer is. */
  again(): void;
  /** Something newer is on its way to a page that already shows its content. */
  isRefreshing: boolean;
  /** The service knows of no such thing, or no longer. */
  isGone?: boolean;
};

interface Known<Data> {
  identity: string;
  data?: Data;
  isLoading: boolean;
  isGone?: boolean;
}

/**
 * What a page shows, by the identity of what it is about: another identity is another page, and only the newest answer
 * counts. `load` yields nothing or a refusal when it fails, and null for what the service doesn't know; a donor who comes
 * back to a failed page has it loaded again.
 */
export function useLoaded<Data>(
  identity: string,
  load: () => Promise<NonNullable<Data> | null | undefined>,
): Loaded<NonNullable<Data>> {
  const [known, setKnown] = useState<Known<NonNullable<Data>>>();
  const newest = useRef<object>(undefined);
  const request = useRef(load);
  useEffect(() => {
    request.current = load;
  });

  const again = useCallback(() => {
    const turn = {};
    newest.current = turn;
    const end = (data?: NonNullable<Data> | null) => {
      if (newest.current !== turn) return;
      setKnown(now => ({
        identity,
        data: data ?? (now?.identity === identity ? now.data : undefined),
        isLoading: false,
        isGone: data === null,
      }));
    };
    setKnown(now => ({ identity, data: now?.identity === identity ? now.data : undefined, isLoading: true }));
    request.current().then(
      data => end(refused(Object(data)) ? undefined : data),
      () => end(),
    );
  }, [identity]);
  useEffect(() => {
    again();
    return () => {
      newest.current = undefined;
    };
  }, [again]);

  const own: Known<NonNullable<Data>> = known?.identity === identity ? known : { identity, isLoading: true };
  const answer: Answer<NonNullable<Data>> =
    own.data === undefined ? { state: own.isLoading ? 'waiting' : 'failed' } : { state: 'there', data: own.data };
  useScreenFocus(() => {
    if (answer.state === 'failed') again();
  });
  return { ...answer, again, isRefreshing: own.isLoading && own.data !== undefined, isGone: own.isGone };
}
