/*
 * Checks what the in-app browser may load, when a donor is signed in on the way to a page, and
 * what of an address may be shown or passed on afterwards. The expected addresses are built from
 * the configured site, so they follow the settings. Encryption is a stub with a fixed answer,
 * which makes the credential easy to find in a result.
 */
import { expect, test, vi } from 'vitest';
import { settings } from '../../settings';
import { headersFor, headingOf, openAddress, preparePage, webAddress } from './pageAddress';

const site = settings.siteUrl;
const donor = { donorId: 4711, token: 'secret-token' };
const encryptDonor = async () => 'CREDENTIAL';
const signOn = `${site}ar/qa/account/singlesignon?url=`;

test('a donor reaches a page of the charity through its sign-on', async () => {
  // The address has `&` and `#` on purpose: they become `;` and `%23`, so that all of it stays
  // inside `url` and `auth` remains a parameter of the sign-on page.
  const asked = `${site}en/qa/reports?id=1&year=2024#top`;
  expect(await preparePage(asked, donor, encryptDonor)).toEqual({
    address: `${signOn}${site}en/qa/reports?id=1;year=2024%23top&auth=CREDENTIAL`,
    authorization: 'secret-token',
    credential: 'CREDENTIAL',
  });
});

const host = new URL(site).host;
// The look-alikes hold the charity's host in the query, before an "@" or as the end of a longer
// name. In the last row the id is still there, but without a token it doesn't count.
test.each([
  ['another site', 'https://example.org/', donor],
  ['a site that has the charity in its address', `https://example.org/?next=${site}`, donor],
  ['a site that has the charity as its user', `https://${host}@example.org/`, donor],
  ['a site whose name ends alike', `https://not${host}/`, donor],
  ['a guest', `${site}en/qa/about`, { donorId: null, token: null }],
  ['whoever is there after the end of a session', `${site}en/qa/about`, { ...donor, token: null }],
])('no credential goes to %s', async (_case, asked, who) => {
  // The spy shows that the credential isn't even requested for these pages, which the result alone
  // wouldn't tell.
  const encrypt = vi.fn(encryptDonor);
  expect(await preparePage(asked, who, encrypt)).toEqual({ address: asked, authorization: '' });
  expect(encrypt).not.toHaveBeenCalled();
});

test.each([
  ['gives none', async () => undefined],
  ['fails', () => Promise.reject(new Error('offline'))],
])('the page opens as for a guest when the service %s', async (_case, encrypt) => {
  const asked = `${site}en/qa/about`;
  expect(await preparePage(asked, donor, encrypt)).toEqual({ address: asked, authorization: '' });
});

// The credential is found raw, percent-encoded, or encoded twice and in lower case, as in
// `cred%252b1%252fx%253d`. Its whole parameter goes, while the other parameters and the fragment
// stay. The last row must come back with its escapes unchanged.
test.each([
  ['the sign-on page', `${signOn}x&auth=CREDENTIAL`, 'https://asked.example/'],
  ['a page that still carries it', `${site}en/qa/about?id=1&auth=CREDENTIAL`, `${site}en/qa/about?id=1`],
  [
    'a page that is to lead back to the sign-on',
    `${site}login?back=${encodeURIComponent(`${signOn}x&auth=CREDENTIAL`)}`,
    'https://asked.example/',
  ],
  ['the saved card', `${site}en/qa/card?DonorId=Cred+1/x=&LanguageId=2`, `${site}en/qa/card?LanguageId=2`],
  ['a page that calls it otherwise', `${site}en/qa/card?id=1&who=Cred%2B1%2Fx%3D#top`, `${site}en/qa/card?id=1#top`],
  [
    'a page that is to lead to such a one',
    `${site}en?next=%2Fcard%253Fwho%253Dcred%252b1%252fx%253d&id=1`,
    `${site}en?id=1`,
  ],
  ['any other page', 'https://example.org/?a=1&b=%D8%A8%20%26#b', 'https://example.org/?a=1&b=%D8%A8%20%26#b'],
])('the credential is never handed on: %s', (_case, reported, handedOn) => {
  expect(openAddress(reported, 'https://asked.example/', 'Cred+1/x=')).toBe(handedOn);
});

test('only the charity learns which browser this is, and who asks', () => {
  expect(headersFor(`${site}en/qa/about`, 'token')).toEqual({ Authorization: 'token', 'User-Agent': 'hv-mobile-app' });
  expect(headersFor(`https://example.org/?next=${site}`, '')).toBeUndefined();
});

test.each([
  [' https://example.org/a ', 'https://example.org/a'],
  ['HTTP://example.org', 'HTTP://example.org'],
  ['javascript:alert(1)', undefined],
  ['file:///etc/hosts', undefined],
  ['halvera://nowhere', undefined],
  ['', undefined],
  [undefined, undefined],
])('of "%s" the browser loads %s', (address, loaded) => {
  expect(webAddress(address)).toBe(loaded);
});

test.each([
  [`${site}en/qa/about?donor=1#x`, `${site}en/qa/about`],
  [`https://${host}@evil.example/`, 'https://evil.example/'],
  [`https:/${host}:x@evil.example/@${host}`, `https://evil.example/@${host}`],
])('the heading says where the page is: %s', (address, heading) => {
  expect(headingOf(address)).toBe(heading);
});
