import { useCallback, useEffect, useRef, useState } from 'react';
import { type Ages, useAges } from './useAges';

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
  identity: string | object;
  data?: Data;
  isLoading: boolean;
  isGone?: boolean;
}

interface Options {
  /** What is asked for, where that changes under the open page: another identity begins anew. */
  identity?: string | object;
  ages?: Ages;
}

/**
 * What a page shows: only the newest answer counts. `load` hears what is shown already, and yields nothing when it
 * fails, and null for what the service doesn't know; a donor who comes back to a failed page has it loaded again.
 */
export function useLoaded<Data>(
  load: (shown?: NonNullable<Data>) => Promise<NonNullable<Data> | null | undefined>,
  { identity = '', ages = false }: Options = {},
): Loaded<NonNullable<Data>> {
  const [known, setKnown] = useState<Known<NonNullable<Data>>>();
  const newest = useRef<object>(undefined);
  const request = useRef(() => load());
  useEffect(() => {
    request.current = () => load(answer.data);
  });

  const again = useCallback(() => {
    const turn = {};
    newest.current = turn;
    const end = (data?: NonNullable<Data> | null) => {
      if (newest.current !== turn) return;
      const isGone = data === null;
      setKnown(now => ({
        identity,
        data: data ?? (now?.identity === identity && !isGone ? now.data : undefined),
        isLoading: false,
        isGone,
      }));
    };
    setKnown(now => ({ identity, data: now?.identity === identity ? now.data : undefined, isLoading: true }));
    request.current().then(end, () => end());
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
  useAges(ages, { ...answer, again });
  return { ...answer, again, isRefreshing: own.isLoading && own.data !== undefined, isGone: own.isGone };
}
