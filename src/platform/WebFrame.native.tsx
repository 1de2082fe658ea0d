import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { pageLoads } from './pageLoads';
import type { WebFrameProps } from './WebFrame';

export function WebFrame(props: WebFrameProps) {
  const { address, headers, onAddress, onFail, ref } = props;
  const view = useRef<WebView<object>>(null);
  const state = useRef({ hasPage: false, progress: 0 }).current;
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload() {
      state.hasPage = false;
      view.current?.reload();
    },
  }));
  return (
    <WebView<object>
      ref={view}
      source={{ uri: address, headers }}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onError={onFail}
      // Who shows the frame says what has failed; the package would do so in English.
      renderError={() => <></>}
      {...pageLoads({ ...props, view, state })}
    />
  );
}
