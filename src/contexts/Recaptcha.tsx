import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { fetchRecaptchaClient } from '../platform/recaptcha';
import type { RecaptchaClient } from '../platform/recaptchaClient';
import { wait } from '../platform/wait';
import { createCaptcha } from './captcha';

interface Recaptcha extends Pick<ReturnType<typeof createCaptcha>, 'generateToken'> {
  recaptchaClient?: RecaptchaClient;
}

const RecaptchaContext = createContext<Recaptcha | undefined>(undefined);

/** How long a press waits for each of the client and its token, in milliseconds. */
const PATIENCE = 15_000;

/** The client is fetched at the start. */
export function RecaptchaProvider({ children }: { children: ReactNode }) {
  const [recaptchaClient, setClient] = useState<RecaptchaClient>();
  const [{ ready, generateToken }] = useState(() =>
    createCaptcha(
      async () => {
        const client = await fetchRecaptchaClient();
        setClient(client);
        return client;
      },
      () => wait(PATIENCE),
    ),
  );
  useEffect(() => void ready(), [ready]);
  const value = useMemo(() => ({ recaptchaClient, generateToken }), [recaptchaClient, generateToken]);
  return <RecaptchaContext value={value}>{children}</RecaptchaContext>;
}

export function useRecaptcha(): Recaptcha {
  const recaptcha = useContext(RecaptchaContext);
  if (!recaptcha) throw new Error('useRecaptcha must be used within a RecaptchaProvider');
  return recaptcha;
}
