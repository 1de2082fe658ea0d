import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { loadCaseAreas, loadCasesOf } from './cases';

test('only areas with a place stand on the map, wherever the donor is', async () => {
  const asked: unknown[] = [];
  const Data = [
    { SubAreaId: 4, Latitude: '25.3', Longitude: 51.4, AssistanceCasesCounts: 7 },
    { SubAreaId: 5, Latitude: '', Longitude: 51.4, AssistanceCasesCounts: 2 },
    { Latitude: 25.1, Longitude: 0 },
  ];
  const store = createTestStore({
    api: {
      async GetAssistanceAreas(near: unknown) {
        asked.push(near);
        return { Data };
      },
    },
  });
  const areas = await store.dispatch(loadCaseAreas());
  expect(areas).toEqual([{ id: 4, place: { latitude: 25.3, longitude: 51.4 }, count: 7 }]);
  await store.dispatch(loadCaseAreas({ latitude: 25.2, longitude: 0 }));
  expect(asked).toEqual([
    { latitude: null, longitude: null },
    { latitude: 25.2, longitude: null },
  ]);
});

test.each([
  ['no answer', undefined, undefined],
  ['an empty list', { Data: [] }, []],
])('the cases of an area after %s', async (_answer, reply, cases) => {
  const store = createTestStore({ api: { GetAssistanceCasesByArea: async () => reply } });
  expect(await store.dispatch(loadCasesOf(4))).toEqual(cases);
});
