import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { fetchRecaptchaClient } from '../platform/recaptcha';
import type { RecaptchaClient } from '../platform/recaptchaClient';

interface Recaptcha {
  recaptchaClient?: RecaptchaClient;
  /** A token for the action; nothing when there is none to be had. */
  generateToken(action: string): Promise<string | undefined>;
}

const RecaptchaContext = createContext<Recaptcha | undefined>(undefined);

/** The client is fetched at the start. If that failed, each request for a token tries again for the next one. */
export function RecaptchaProvider({ children }: { children: ReactNode }) {
  const [recaptchaClient, setClient] = useState<RecaptchaClient>();
  const isFetching = useRef(false);

  const value = useMemo(() => {
    async function fetchClient() {
      if (isFetching.current) return;
      isFetching.current = true;
      await fetchRecaptchaClient().then(setClient, () => {});
      isFetching.current = false;
    }
    async function generateToken(action: string) {
      if (!recaptchaClient) void fetchClient();
      return recaptchaClient?.execute(action).catch(() => undefined);
    }
    return { recaptchaClient, generateToken, fetchClient };
  }, [recaptchaClient]);

  const { fetchClient } = value;
  useEffect(() => {
    if (!recaptchaClient) void fetchClient();
  }, [recaptchaClient, fetchClient]);

  return <RecaptchaContext value={value}>{children}</RecaptchaContext>;
}

export function useRecaptcha(): Recaptcha {
  const recaptcha = useContext(RecaptchaContext);
  if (!recaptcha) throw new Error('useRecaptcha must be used within a RecaptchaProvider');
  return recaptcha;
}
