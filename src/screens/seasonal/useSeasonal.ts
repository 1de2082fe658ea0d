import { useState } from 'react';
import { useLoaded } from '../../hooks/useLoaded';
import type { SeasonalResult } from '../../services/records/search';

/** What a season's request brings, by its identity; and why there is nothing, where the charity says it. */
export function useSeasonal<Data>(identity: string, load: () => Promise<SeasonalResult<NonNullable<Data>>>) {
  const [refusal, setRefusal] = useState<string>();
  const page = useLoaded(identity, async () => {
    setRefusal(undefined);
    const { data, message } = await load();
    setRefusal(message);
    return data;
  });
  return { page, refusal: page.state === 'failed' ? refusal : undefined };
}
