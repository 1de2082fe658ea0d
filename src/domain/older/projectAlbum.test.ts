import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { fetchProjectAlbum } from './projectAlbum';

test('an album holds the pictures and videos that have a file', async () => {
  const files = [
    { AttachmentPath: 'p', AttachmentFile: 'https://h/a.jpg' },
    { AttachmentPath: 'p', AttachmentFile: 'https://h/b.mp4?t=1' },
    { $ref: '7', AttachmentPath: 'p', AttachmentFile: 'c' },
    { AttachmentFile: 'd' },
  ];
  const store = createTestStore({ api: { GetProjectsProgress2: async () => [{}, { Details: files }] } });
  await store.dispatch(fetchProjectAlbum(1));
  expect(store.getState().projectAlbum).toMatchObject({
    entries: [{ uri: 'https://h/a.jpg' }, { uri: 'https://h/b.mp4?t=1', type: 'stereo' }],
    loadQueue: [0, 0],
    videoPlay: [0, 0],
  });
});
