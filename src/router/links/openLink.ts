import { type IconOptions, type LinkOptions, openOrLogin } from '../../domain/session/opening';
import type { DonationIcon } from '../../services/records/catalogue';
import { act } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import type { Thunk } from '../../store/store';
import { type LinkText, readLink } from './linkText';
import { lookUp } from './lookUp';
import { olderWords } from './olderWords';
import { type Opening, type Rule, to, webPage } from './opening';
import { isOnSite, openSitePage } from './sitePages';
import { openTile } from './tiles';
import { words } from './words';

const asWebPage = ({ raw }: LinkText, { page }: LinkOptions): Opening =>
  page ? to('WebView', { url: page.Url, title: page.Title }) : webPage(raw);

type Words = Partial<Record<string, Rule<LinkText>>>;

const ruleOf = (table: Words, { word }: LinkText) => (Object.hasOwn(table, word) ? table[word] : undefined);

const follow = act(async (run, opening: Opening): Promise<void> => {
  const { api, dispatch, navigation } = run;
  if (!opening) return;
  if ('link' in opening) return dispatch(openLink(opening.link));
  if ('route' in opening) {
    const { route, params, isLoginRequired } = opening;
    return isLoginRequired ? dispatch(openOrLogin(route, params)) : navigation.navigate(route, params);
  }
  const ask = () => api.GetDonationIconDetails(opening.iconId);
  const icon = await lookUp(run, ask(), ask);
  if (icon) dispatch(openIcon(icon, opening.options));
});

type FindRule = (link: LinkText) => Rule<LinkText> | undefined;

const route = act(async (run, text: string | null | undefined, find: FindRule, options: LinkOptions = {}) => {
  const { api, dispatch, getState } = run;
  const link = readLink(text);
  if (!link) return;
  const rule = find(link) ?? (() => asWebPage(link, options));
  const ask = () => rule(link, { api, isSignedIn: isSignedIn(getState()), siriLang: options.siriLang });
  const found = ask();
  await dispatch(follow(found instanceof Promise ? await lookUp(run, found, ask) : found));
});

/** Opens the screen that a link stands for. A link that can't be read, or whose record is gone, opens nothing. */
export const openLink = (text: string | null | undefined, options?: LinkOptions) =>
  route(text, link => ruleOf(words, link) ?? (isOnSite(link) ? openSitePage : undefined), options);

/** Opens what a link of an older campaign stands for. Nothing here follows such links: see docs/what-is-kept.md. */
export const openOlderLink = (text: string | undefined) => route(text, link => ruleOf(olderWords, link));

/** Opens the screen that a category's tile stands for. */
export const openIcon =
  (icon: DonationIcon, options: IconOptions = {}): Thunk =>
  dispatch =>
    void dispatch(follow(openTile(icon, options)));
