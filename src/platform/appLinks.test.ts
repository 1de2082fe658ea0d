import { expect, it } from 'vitest';
import { appAddress, linkIn, opensInBrowser } from './appLinks';

it.each([
  ['halvera://Cart', 'halvera://Cart'],
  ['https://halvera.example/en/qa', 'https://halvera.example/en/qa'],
  ['exp://192.168.1.5:8081/--/pageByTabIndex/571?a=1', 'halvera://pageByTabIndex/571?a=1'],
  ['exp://192.168.1.5:8081', null],
  ['exp://192.168.1.5:8081/--/', null],
  ['fb1234567890://authorize#access_token=x', null],
  ['com.googleusercontent.apps.12-ab:/oauth2redirect', null],
  [null, null],
])('takes %s for %s', (link, taken) => {
  expect(linkIn(link)).toBe(taken);
});

it.each([
  ['https://halvera.example/', true],
  ['tel:+97444000111', true],
  ['whatsapp://send?text=x', false],
  ['javascript:alert(1)', false],
  ['data:text/html,x', false],
  ['no address', false],
])('a browser may open %s: %s', (address, allowed) => {
  expect(opensInBrowser(address)).toBe(allowed);
});

it.each([
  ['whatsapp://send?text=x', 'whatsapp://send?text=x'],
  ['intent://pay/7?a=1#Intent;scheme=bank;package=org.bank;end', 'bank://pay/7?a=1'],
  ['intent:+97444000111#Intent;package=org.dialler;scheme=tel;end', 'tel:+97444000111'],
])('opens the app of %s by %s', (link, address) => {
  expect(appAddress(link)).toBe(address);
});
