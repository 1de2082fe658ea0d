import type { ReactNode } from 'react';

/** Phones keep the screens under the one in front as they are. */
export const InFront = ({ children }: { children: ReactNode }) => children;
