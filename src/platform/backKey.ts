/** Tells whether that has done anything. */
type GoBack = () => boolean;

const listeners: GoBack[] = [];

/** Hears Android's back key, and a browser's own way back. Whoever came last is asked first. */
export function hearBackKey(listener: GoBack): () => void {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
}

/** What lies over the whole app closes by Escape. */
function closeDialog(): boolean {
  const isOpen = document.querySelector('[role=dialog][aria-modal=true]') !== null;
  if (isOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return isOpen;
}

const INSIDE = 'inside';

/** The browser gets a step of its own to take back, and takes it again: else it would leave the app from any page. */
export function stayInside(goBack: GoBack): void {
  listeners.unshift(goBack);
  // Browsers pass over a step that no touch has led to.
  window.addEventListener('click', () => history.state !== INSIDE && history.pushState(INSIDE, ''), true);
  window.addEventListener('popstate', () => {
    if (history.state === INSIDE) return;
    if (closeDialog() || listeners.toReversed().some(listener => listener())) history.forward();
    else history.back();
  });
}
