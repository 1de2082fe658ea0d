import { expect, it } from 'vitest';
import { opensInBrowser, unwrapLink } from './appLinks';

it.each([
  ['halvera://Cart', 'halvera://Cart'],
  ['https://halvera.example/en/qa', 'https://halvera.example/en/qa'],
  ['exp://192.168.1.5:8081/--/pageByTabIndex/571?a=1', 'halvera://pageByTabIndex/571?a=1'],
  ['exp://192.168.1.5:8081', null],
  ['exp://192.168.1.5:8081/--/', null],
  [null, null],
])('takes %s for %s', (link, taken) => {
  expect(unwrapLink(link)).toBe(taken);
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
