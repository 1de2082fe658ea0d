import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebFrameProps } from './WebFrame';

export function WebFrame({ address, headers, onAddress, onLoadStart, onLoadEnd, onFail, ref }: WebFrameProps) {
  const view = useRef<WebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));

  /** A link that wants a window of its own opens in this one, as on iPhones. A script would run in the page that is here. */
  function openHere(link: string) {
    if (!/^javascript:/i.test(link)) view.current?.injectJavaScript(`location.href = ${JSON.stringify(link)}`);
  }
  return (
    <WebView<object>
      ref={view}
      source={{ uri: address, headers }}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={onFail}
      // No sign-out can clear the cookies of an iPhone's pages, so they go with the page. Android's all go at a sign-out:
      // here it would clear those of a payment that waits below this page.
      incognito={Platform.OS === 'ios'}
      onOpenWindow={Platform.OS === 'android' ? ({ nativeEvent }) => openHere(nativeEvent.targetUrl) : undefined}
    />
  );
}
