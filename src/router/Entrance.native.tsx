import type { ReactNode } from 'react';

/** Phones have a stack that moves by itself. */
export const Entrance = ({ children }: { children: ReactNode }) => children;
