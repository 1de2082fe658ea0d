import { useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { appAddress } from './appLinks';
import { openOutside } from './links';
import { pageLoads } from './pageLoads';
import type { WebFrameProps } from './WebFrame';

/** Whether an address loads in the frame: any other leads to an app, perhaps this one. */
function loadsHere({ url }: { url: string }): boolean {
  // All but the first are frames whose content stands in the page itself: a bank's check may use them.
  if (/^(https?|about|data|blob):/i.test(url)) return true;
  openOutside(appAddress(url)).catch(() => {});
  return false;
}

export function WebFrame(props: WebFrameProps) {
  const { address, headers, onAddress, onFail, ref } = props;
  const view = useRef<WebView<object>>(null);
  const state = useRef({ hasPage: false, progress: 0 }).current;
  const [isGone, setGone] = useState(false);
  const [lives, setLives] = useState(0);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload() {
      state.hasPage = false;
      if (!isGone) return view.current?.reload();
      setGone(false);
      setLives(lives + 1);
    },
  }));

  /** Whatever failed is no file that was saved. */
  function fail() {
    state.hasPage = true;
    onFail?.();
  }

  /** A phone that is short of memory ends a page while the donor looks elsewhere, and would leave it white. */
  function tellEnd() {
    setGone(true);
    fail();
  }
  return (
    <WebView<object>
      key={lives}
      ref={view}
      source={{ uri: address, headers }}
      // Of what isn't listed the package asks the phone first, and an iPhone denies all apps that the build doesn't name.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={loadsHere}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onError={fail}
      onRenderProcessGone={tellEnd}
      onContentProcessDidTerminate={tellEnd}
      // Who shows the frame says what has failed; the package would do so in English.
      renderError={() => <></>}
      {...pageLoads({ ...props, view, state })}
    />
  );
}
