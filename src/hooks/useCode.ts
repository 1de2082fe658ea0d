import { type ComponentType, useCallback, useEffect, useState } from 'react';

/** Where a component is: a file that exports it as its default, and that comes when it is first needed. */
export type Load<Component = ComponentType<never>> = () => Promise<{ default: Component }>;

const loaded = new Map<Load<unknown>, unknown>();

/** The component, when its code is here already. */
export const readyCode = <Component>(load: Load<Component>) => loaded.get(load) as Component | undefined;

/** For a component that comes with the app's first code. */
export const addCode = <Component>(load: Load<Component>, component: Component): void =>
  void loaded.set(load, component);

/** A failed download is tried again at the next call. */
export async function fetchCode(load: Load<unknown>): Promise<void> {
  if (!loaded.has(load)) addCode(load, (await load()).default);
}

/**
 * The component, once its code is here. Not React's own `lazy`: on a slow phone, whatever moves on the page could keep
 * that from ever showing it.
 */
export function useCode<Component>(load: Load<Component>) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>(readyCode(load) ? 'ready' : 'loading');
  const fetch = useCallback(() => {
    setState('loading');
    fetchCode(load).then(
      () => setState('ready'),
      () => setState('failed'),
    );
  }, [load]);
  useEffect(() => {
    // The code may have arrived between the first drawing and now.
    if (readyCode(load)) setState('ready');
    else fetch();
  }, [load, fetch]);
  return { Component: readyCode(load), hasFailed: state === 'failed', fetch };
}
