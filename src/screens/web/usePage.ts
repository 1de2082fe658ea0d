/*
 * Prepares the asked address once, then follows the frame's reports to keep the address, the
 * spinner and the failure state up to date. There is no frame until the preparation ends, so the
 * history actions do nothing before that. Copying and opening outside use the cleaned address,
 * never the one the frame was given.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { copyText } from '../../platform/clipboard';
import { openOutside } from '../../platform/links';
import { showNativeToast } from '../../platform/nativeToast';
import type { WebFrameHandle } from '../../platform/WebFrame';
import { webServices } from '../../services/client';
import { donorIdOf } from '../../store/selectors';
import type { RootState } from '../../store/store';
import { headersFor, headingOf, openAddress, type PreparedPage, preparePage } from './pageAddress';

export interface PageActions {
  goBack(): void;
  goForward(): void;
  refresh(): void;
  openOutside(): void;
  copyLink(): void;
  share(): void;
}

/** One page of the browser, from the address that was asked for to wherever its links lead. */
export function usePage(asked: string) {
  const store = useStore<RootState>();
  const { goBack } = useNavigation();
  const frame = useRef<WebFrameHandle>(null);
  // Set by `refresh` and used up by the next load start. It is a ref because nothing drawn depends
  // on it.
  const isRefreshing = useRef(false);
  const [page, setPage] = useState<PreparedPage>();
  const [reported, setReported] = useState(asked);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [isSharing, setSharing] = useState(false);

  useEffect(() => {
    // Drops an answer that arrives after the screen has gone or another address was asked for.
    let isGone = false;
    const state = store.getState();
    // Read once from the store without subscribing, so a later change of the session doesn't load
    // the page anew.
    const donor = { donorId: donorIdOf(state), token: state.auth.token };
    preparePage(asked, donor, () => webServices.EncryptDonor()).then(prepared => {
      if (!isGone) setPage(prepared);
    });
    return () => {
      isGone = true;
    };
  }, [asked, store]);

  // As long as nobody knows what proves the donor, any parameter may.
  const address = page ? openAddress(reported, asked, page.credential) : headingOf(asked);
  const actions: PageActions = {
    goBack: () => frame.current?.goBack(),
    goForward: () => frame.current?.goForward(),
    // After a failure the cover goes and the spinner shows; otherwise the old page stays visible
    // while it reloads.
    refresh() {
      // Over a page that is there already, nothing needs to turn.
      isRefreshing.current = !hasFailed;
      setLoading(hasFailed);
      setFailed(false);
      frame.current?.reload();
    },
    openOutside: () => void openOutside(address).catch(() => undefined),
    copyLink: () =>
      void copyText(address).then(
        () => showNativeToast(appStrings.kit.linkCopied, { centred: true }),
        () => undefined,
      ),
    share: () => setSharing(true),
  };

  return {
    address,
    actions,
    isLoading,
    hasFailed,
    isSharing,
    endSharing: () => setSharing(false),
    frame: page && {
      address: page.address,
      headers: headersFor(asked, page.authorization),
      ref: frame,
      onAddress: setReported,
      onLoadStart() {
        setFailed(false);
        if (!isRefreshing.current) setLoading(true);
        // Cleared after one start, so a link followed after a refresh brings the spinner back.
        isRefreshing.current = false;
      },
      onLoadEnd: () => setLoading(false),
      // `onLoadEnd` leaves `hasFailed` alone, so the failure stays on screen whichever of the two
      // comes last.
      onFail() {
        setFailed(true);
        setLoading(false);
      },
      onNoPage: goBack,
    },
  };
}
