import { useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { pageLoads } from './pageLoads';
import type { WebFrameProps } from './WebFrame';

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

  /** A phone that is short of memory ends a page while the donor looks elsewhere, and would leave it white. */
  function tellEnd() {
    setGone(true);
    onFail?.();
  }
  return (
    <WebView<object>
      key={lives}
      ref={view}
      source={{ uri: address, headers }}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onError={onFail}
      onRenderProcessGone={tellEnd}
      onContentProcessDidTerminate={tellEnd}
      // Who shows the frame says what has failed; the package would do so in English.
      renderError={() => <></>}
      {...pageLoads({ ...props, view, state })}
    />
  );
}
