import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebFrameProps } from './WebFrame';

export function WebFrame({ address, headers, onAddress, onLoadStart, onLoadEnd, onFail, ref }: WebFrameProps) {
  const view = useRef<WebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <WebView<object>
      ref={view}
      source={{ uri: address, headers }}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={onFail}
      // A link that wants a window of its own opens in this one.
      setSupportMultipleWindows={false}
    />
  );
}
