import { settings } from '../settings';
import { type RecaptchaClient, standInClient } from './recaptchaClient';

interface Recaptcha {
  enterprise: {
    ready(use: () => void): void;
    execute(siteKey: string, options: { action: string }): Promise<string>;
  };
}

function loadScript(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    Object.assign(script, { src: address, onload: resolve, onerror: reject });
    document.head.append(script);
  });
}

/** The captcha of this build; rejects when it cannot be had. */
export async function fetchRecaptchaClient(): Promise<RecaptchaClient> {
  const key = settings.recaptchaWebKey;
  if (!key) return standInClient;
  await loadScript(`https://www.google.com/recaptcha/enterprise.js?render=${key}`);
  const { enterprise } = (window as unknown as { grecaptcha: Recaptcha }).grecaptcha;
  // The load event alone isn't enough: `execute` may be used only once `ready` has called back.
  await new Promise<void>(resolve => enterprise.ready(resolve));
  return { execute: action => enterprise.execute(key, { action }) };
}
