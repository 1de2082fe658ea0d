import { useState } from 'react';
import { useLoaded } from '../../hooks/useLoaded';
import type { SeasonalResult } from '../../services/records/search';

/** What a season's request brings; and why there is nothing, where the charity says it. */
export function useSeasonal<Data>(
  load: () => Promise<SeasonalResult<NonNullable<Data>>>,
  options?: { identity: string },
) {
  const [refusal, setRefusal] = useState<string>();
  const page = useLoaded(async () => {
    setRefusal(undefined);
    const { data, message } = await load();
    setRefusal(message);
    return data;
  }, options);
  return { page, refusal: page.state === 'failed' ? refusal : undefined };
}
