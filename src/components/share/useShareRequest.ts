import { useRef } from 'react';
import { useAppSelector } from '../../hooks/store';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { webServices } from '../../services/client';
import { donorIdOf } from '../../store/selectors';
import { type RegisteredShare, registerShare, type ShareWish } from './shareItem';

/**
 * Registers a share while the donor waits for it. Once they leave the page, or what they shared from is closed, the wait
 * is over, and a late answer opens nothing.
 */
export function useShareRequest() {
  const donorId = useAppSelector(donorIdOf);
  const leave = useRef(() => {});
  useScreenFocus(() => () => leave.current());

  return (wish: ShareWish, service?: string) =>
    new Promise<RegisteredShare | 'left' | undefined>(resolve => {
      leave.current = () => resolve('left');
      registerShare(webServices, donorId, wish, service).then(resolve, () => resolve(undefined));
    });
}
