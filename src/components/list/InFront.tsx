import { useIsFocused } from '@react-navigation/native';
import { Activity, type ReactNode } from 'react';

/**
 * A browser hides the screens under the one in front. A list that measured itself there would find no room, and forget
 * how far the donor had come: it sleeps until the donor is back.
 */
export const InFront = ({ children }: { children: ReactNode }) => (
  <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>
);
