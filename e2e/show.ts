/** A page as the root stack knows it. */
export interface Entry {
  name: string;
  params?: object;
}

/**
 * In the browser: leaves nothing but these pages, the last in front, by the navigation's own handle, found where React
 * keeps it.
 */
export function show(entries: Entry[]) {
  interface Fiber {
    memoizedProps?: { ref?: { resetRoot?: (state: object) => void } };
    child?: Fiber;
    sibling?: Fiber;
  }
  const root = document.getElementById('root') as unknown as Record<string, { stateNode: { current: Fiber } }>;
  const key = Object.keys(root).find(name => name.startsWith('__reactContainer')) ?? '';
  const left = [root[key]?.stateNode.current];
  for (let fiber = left.pop(); fiber; fiber = left.pop()) {
    const handle = fiber.memoizedProps?.ref;
    if (handle?.resetRoot) return handle.resetRoot({ index: entries.length - 1, routes: entries });
    for (const next of [fiber.sibling, fiber.child]) if (next) left.push(next);
  }
  throw new Error('The navigation was not found');
}
