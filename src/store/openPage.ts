interface Page {
  name: string;
  params?: object;
}

/** The page of the tabs, below all others. */
export const HOME = 'MainPage';

/**
 * Which page of a stack a route comes back to; -1 when it opens on top, and what lies below stays as the donor has left
 * it. Only the tabs come back, and a second tap opens nothing.
 */
export function openPage(stack: readonly Page[], { name, params = {} }: Page): number {
  if (name === HOME) return stack.findIndex(page => page.name === HOME);
  const front = stack.at(-1);
  const isInFront = front?.name === name && JSON.stringify(front.params ?? {}) === JSON.stringify(params);
  return isInFront ? stack.length - 1 : -1;
}
