type AppState = 'active' | 'inactive' | 'background';

/** Tells each change between the app in front, in passing and in the background. */
export function subscribeAppState(listener: (state: AppState) => void): () => void {
  const tell = () => listener(document.hidden ? 'background' : 'active');
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
}
