import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { createRequestId, handshakeDigest, minuteCount, parseHandshake, requestToken, signRequest } from './signing';

const digest = (text: string) => createHash('sha256').update(text).digest('hex');

test('the token proves segment, pass and the minute', () => {
  const minute = minuteCount(Date.UTC(2027, 0, 1, 12, 30, 59, 999));
  expect(minute).toBe(minuteCount(Date.UTC(2027, 0, 1, 12, 30)));
  expect(minute).toBe(minuteCount(Date.UTC(2027, 0, 1, 12, 31)) - 1);
  expect(requestToken({ Segment: 'one', Pass: 'two' }, 'label', 29980110)).toBe(digest('one,two,label29980110'));
  expect(handshakeDigest('label', 29980110)).toBe(digest('label29980110'));
  expect(signRequest('token', ' key ', 'id')).toEqual({ Auth: 'tokenid', Key: 'key', KTH: digest('id') });
});

test.each([
  ['one,two,AppKey=three,more', 'one', 'two', 'three'],
  ['one,two,AppKey=three', 'one', 'two', ''],
  ['one,two,AppKey=,more', 'one', 'two', ''],
  ['no separator at all', '', '', ''],
])('the handshake answer %j', (text, Segment, Pass, Key) => {
  expect(parseHandshake(text)).toEqual({ Segment, Pass, Key });
});

test('a request id keeps its marks and mixes the clock with chance', () => {
  const template = 'xxxx7xxxxxxx4xxxyxxxxxxxx2xxxxxx';
  for (let draw = 0; draw < 200; draw++)
    expect(createRequestId(template, Date.now(), Math.random)).toMatch(/^\w{4}7\w{7}4\w{3}[89ab]\w{8}2\w{6}$/);
  expect(createRequestId(template, 0x4321, () => 0)).toBe('12347000000040008000000002000000');
  expect(createRequestId(template, 0, () => 0.999)).toBe('ffff7fffffff4fffbffffffff2ffffff');
});
