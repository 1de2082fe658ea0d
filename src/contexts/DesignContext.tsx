import { createContext, type ReactNode, useContext, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { storage } from '../platform/storage';
import { createDesignChoice, type Design, designStyleCard } from './design';

const nothing = () => {};

const DesignContext = createContext({
  design: designStyleCard as Design,
  toggleDesign: nothing,
  oneTimeCardStyleDesignSetter: nothing,
  userSelectedStyleGetter: nothing as () => void,
});

/** Whether lists draw cards or rows, and how to change it. */
export const useDesign = () => useContext(DesignContext);

export function DesignProvider({ children }: { children: ReactNode }) {
  const [choice] = useState(() => createDesignChoice(storage));
  const design = useSyncExternalStore(choice.subscribe, choice.getDesign);
  useEffect(() => void choice.userSelectedStyleGetter(), [choice]);
  const value = useMemo(() => ({ ...choice, design }), [choice, design]);
  return <DesignContext value={value}>{children}</DesignContext>;
}
