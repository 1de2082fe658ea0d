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

/** The lists of this page come as the donor prefers them, or as cards. */
export function useListDesign(onlyCards = false): void {
  const { userSelectedStyleGetter, oneTimeCardStyleDesignSetter } = useDesign();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the choice is read once, when the page opens
  useEffect(() => (onlyCards ? oneTimeCardStyleDesignSetter() : void userSelectedStyleGetter()), []);
}

export function DesignProvider({ children }: { children: ReactNode }) {
  const [choice] = useState(() => createDesignChoice(storage));
  const design = useSyncExternalStore(choice.subscribe, choice.getDesign);
  useEffect(() => void choice.userSelectedStyleGetter(), [choice]);
  const value = useMemo(() => ({ ...choice, design }), [choice, design]);
  return <DesignContext value={value}>{children}</DesignContext>;
}
