import type { ReactNode } from 'react';

interface LogoAnimationProps {
  source?: object;
  children: ReactNode;
}

/** A browser shows the still logo: a player for it would weigh more than the app. */
export const LogoAnimation = ({ children }: LogoAnimationProps) => children;
