import type { RefObject } from 'react';
import type { WebView, WebViewProps } from 'react-native-webview';
import type { WebFrameProps } from './WebFrame';

interface Frame extends WebFrameProps {
  view: RefObject<WebView<object> | null>;
  state: {
    /** Whether one has come, or failed to, since the first load or the last reload. */
    hasPage: boolean;
    /** Of the load that began last; 1 is its end. */
    progress: number;
  };
}

/** What an iPhone's web view is given to tell of its pages. It tells of a load as soon as that begins. */
export const pageLoads = ({ state, onLeave, onLoadStart, onLoadEnd }: Frame): WebViewProps => ({
  onLoadStart({ nativeEvent }) {
    // Until the first page is there whole, its address may lead on by itself; but its form may have been sent, too.
    if (state.hasPage || nativeEvent.navigationType === 'formsubmit') onLeave?.();
    onLoadStart?.();
  },
  onLoadEnd() {
    state.hasPage = true;
    onLoadEnd?.();
  },
  // No sign-out can clear the cookies of these pages, so they go with the page.
  incognito: true,
});
