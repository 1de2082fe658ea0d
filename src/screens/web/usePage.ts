import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { appStrings } from '../../localization/strings';
import { copyText } from '../../platform/clipboard';
import { openLink } from '../../platform/links';
import { showNativeToast } from '../../platform/nativeToast';
import type { WebFrameHandle, WebFrameProps } from '../../platform/WebFrame';
import { webServices } from '../../services/client';
import { donorIdOf } from '../../store/selectors';
import type { RootState } from '../../store/store';
import { openAddress, preparePage } from './pageAddress';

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
  const frame = useRef<WebFrameHandle>(null);
  const isRefreshing = useRef(false);
  const [source, setSource] = useState<Pick<WebFrameProps, 'address' | 'headers'>>();
  const [address, setAddress] = useState(asked);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [isSharing, setSharing] = useState(false);

  useEffect(() => {
    let isGone = false;
    const state = store.getState();
    const donor = { donorId: donorIdOf(state), token: state.auth.token };
    preparePage(asked, donor, () => webServices.EncryptDonor()).then(({ address, authorization }) => {
      if (isGone) return;
      setSource({ address, headers: { Authorization: authorization, 'User-Agent': 'hv-mobile-app' } });
    });
    return () => {
      isGone = true;
    };
  }, [asked, store]);

  const actions: PageActions = {
    goBack: () => frame.current?.goBack(),
    goForward: () => frame.current?.goForward(),
    refresh() {
      // Over a page that is there already, nothing needs to turn.
      isRefreshing.current = !hasFailed;
      setLoading(hasFailed);
      setFailed(false);
      frame.current?.reload();
    },
    openOutside: () => void openLink(address).catch(() => undefined),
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
    frame: source && {
      ...source,
      ref: frame,
      onAddress: (reported: string) => setAddress(openAddress(reported, asked)),
      onLoadStart() {
        setFailed(false);
        if (!isRefreshing.current) setLoading(true);
        isRefreshing.current = false;
      },
      onLoadEnd: () => setLoading(false),
      onFail: () => setFailed(true),
    },
  };
}
