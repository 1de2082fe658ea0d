export type Connection = 'connected' | 'disconnected' | 'unknown';

const connection = (): Connection => (navigator.onLine ? 'connected' : 'disconnected');

/** Tells the state at once and then each change; a state may be told twice. */
export function subscribeConnection(listener: (connection: Connection) => void): () => void {
  const tell = () => listener(connection());
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  tell();
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
