import { appStrings } from '../localization/strings';
import type * as iPhone from './pageLoads';

/**
 * Has the page say when it is left. To the page, a link to another app counts as leaving, but leaves it as it is; that link
 * lets go of the focus, so that whatever comes after it counts. A form has no address there, or that of an empty page: some
 * are sent by a link to nowhere.
 */
const SAY_LEAVING = `addEventListener('beforeunload', function () {
  var tapped = document.activeElement || {};
  if (/^(?!https?:|javascript:|about:).+:/.test(tapped.protocol)) tapped.blur();
  else ReactNativeWebView.postMessage('');
});`;

/** By then the first word of a page has come, should the end of its load have overtaken it. */
const SOON = 500;

/**
 * Android tells of a load only when its answer begins, and also when a page has failed or its script has changed the
 * address. Its cookies all go at a sign-out: `incognito` would clear those of a payment that waits below this page.
 */
export const pageLoads: typeof iPhone.pageLoads = ({ view, state, onLeave, onLoadStart, onLoadEnd, onNoPage }) => ({
  onLoadStart({ nativeEvent }) {
    state.hasPage = true;
    if (onLeave) view.current?.injectJavaScript(SAY_LEAVING);
    if (nativeEvent.loading) onLoadStart?.();
  },
  onLoadProgress({ nativeEvent }) {
    state.progress = nativeEvent.progress;
    const isThrough = () => state.progress === 1 && !state.hasPage;
    if (isThrough()) setTimeout(() => isThrough() && onNoPage?.(), SOON);
  },
  onLoadEnd,
  onMessage: onLeave && (() => onLeave()),
  downloadingMessage: appStrings.ownProjects.downloadStarted,
  lackPermissionToDownloadMessage: appStrings.ownProjects.notSaved,
  // A link that wants a window of its own opens in this one, as on iPhones. A script would run in the page that is here.
  onOpenWindow({ nativeEvent: { targetUrl } }) {
    if (!/^javascript:/i.test(targetUrl))
      view.current?.injectJavaScript(`location.href = ${JSON.stringify(targetUrl)}`);
  },
});
