import { useEffect, useRef, useState } from 'react';
import { createReloadClock } from '../../../domain/common/reloadClock';
import { advertViews } from '../../../domain/session/home';
import { askForHome } from '../../../domain/session/homeRequest';
import { useAppDispatch, useAppSelector } from '../../../hooks/store';
import { useNavigation } from '../../../hooks/useNavigation';
import { useScreenFocus } from '../../../hooks/useScreenFocus';
import { hideLaunchScreen } from '../../../platform/launchScreen';
import { generalData } from '../../../store/selectors';
import { mayPopUp } from './advert';
import { identityOf, tellIdentity } from './identity';
import { openIncomingLinks, takeAdvertLink } from './linkIntake';
import { startHub } from './startHub';
import { showsVoiceTip } from './voiceTip';

/** What begins with the home tab: outside services, incoming links, and fresh data for who comes back. */
export function useHub(): void {
  const dispatch = useAppDispatch();
  const { openLink } = useNavigation();
  const identity = useAppSelector(identityOf);
  const [clock] = useState(() => createReloadClock());

  useEffect(() => {
    hideLaunchScreen();
    dispatch(startHub());
    dispatch(takeAdvertLink());
  }, [dispatch]);

  // The card form lies over all pages: what opened meanwhile would be out of sight, and in the way of the outcome.
  const isPaying = useAppSelector(({ cart }) => cart.isCardPageOpen);
  useEffect(() => (isPaying ? undefined : openIncomingLinks(openLink)), [isPaying, openLink]);

  useEffect(() => void dispatch(tellIdentity(identity)), [dispatch, identity]);

  useScreenFocus(() => {
    if (clock.isDue()) void dispatch(askForHome());
  });
}

/** Opens the advert over the home tab, once for each time that the tab is made, and only for a donor who is there. */
export function usePopUpAdvert(): void {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const advert = useAppSelector(({ main }) => main.newAdsPopUpData);
  const isShown = useRef(false);
  const isInFront = useRef(false);
  useScreenFocus(() => {
    isInFront.current = true;
    return () => {
      isInFront.current = false;
    };
  });

  useEffect(() => {
    if (!advert) return;
    async function check() {
      const views = await dispatch(advertViews());
      if (!advert || isShown.current || !isInFront.current || !mayPopUp(advert, views)) return;
      isShown.current = true;
      navigate('AdsPage');
    }
    const timer = setTimeout(check, 300);
    return () => clearTimeout(timer);
  }, [advert, dispatch, navigate]);
}

/** Whether to tell about the voice assistant: decided as soon as the charity's settings are known. */
export function useVoiceTip(): boolean {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(state => generalData(state).showSiriOnboard ?? false);
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    if (isOffered) void dispatch(showsVoiceTip()).then(setVisible);
  }, [isOffered, dispatch]);
  return isVisible;
}
