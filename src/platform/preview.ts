/*
 * In a browser, these take the place of outside services that only phones have.
 */

interface Report {
  service: string;
  name: string;
  details?: unknown;
}

declare global {
  interface Window {
    halveraReports: Report[];
  }
}

/** What the services were told, oldest first. */
const reports: Report[] = [];

if (typeof window !== 'undefined') window.halveraReports = reports;

export function report(service: string, name: string, details?: unknown): void {
  reports.push({ service, name, details });
}

/** A service's method that only notes what it was told. */
export const noting =
  (service: string, name: string) =>
  (...details: unknown[]): void =>
    report(service, name, details.length > 1 ? details : details[0]);

/** Speaks for a service. From outside: `window.dispatchEvent(new CustomEvent('halvera:link', { detail }))`. */
export function say(event: string, detail: unknown): void {
  window.dispatchEvent(new CustomEvent(`halvera:${event}`, { detail }));
}

/** Hears what is said in a service's place. */
export function hear<Detail>(event: string, listener: (detail: Detail) => void): () => void {
  if (typeof window === 'undefined') return () => {};
  const handler = (message: Event) => listener((message as CustomEvent<Detail>).detail);
  window.addEventListener(`halvera:${event}`, handler);
  return () => window.removeEventListener(`halvera:${event}`, handler);
}
