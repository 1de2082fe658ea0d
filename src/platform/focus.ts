import type { ViewInstance } from 'react-native';

/** Remembers where the keyboard is, and gives back what returns there. */
export function markPlace(): () => void {
  const place = document.activeElement;
  return () => {
    if (place instanceof HTMLElement) place.focus({ preventScroll: true });
  };
}

/** Takes the keyboard into a layer that has opened. Escape closes it, until what this gives back is called. */
export function enterLayer(layer: ViewInstance, onEscape: () => void): () => void {
  const element = layer as unknown as HTMLElement;
  const hear = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') onEscape();
  };
  element.addEventListener('keyup', hear);
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  return () => element.removeEventListener('keyup', hear);
}
