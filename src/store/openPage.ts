interface Page {
  name: string;
  params?: object;
}

/**
 * Which page of a stack a route comes back to; -1 when it opens on top. Without parameters, that is where it was open
 * last. With parameters it is a page of its own, and what lies below stays as the donor has left it: only a second tap
 * opens nothing. Pages rely on it: what they are about never changes under them.
 */
export function openPage(stack: readonly Page[], { name, params }: Page): number {
  if (!params) return stack.findLastIndex(page => page.name === name);
  const front = stack.at(-1);
  const isInFront = front?.name === name && JSON.stringify(front.params ?? {}) === JSON.stringify(params);
  return isInFront ? stack.length - 1 : -1;
}
