import type { Place } from '../../platform/map/place';
import type { AssistanceArea } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { act } from '../../store/run';

/** People who wait for help are shown by the area they live in, never by their address. */
export interface CaseArea {
  /** Without it the area's cases can't be asked for. */
  id?: Id;
  place: Place;
  count: number;
}

function areaOf({ SubAreaId, Latitude, Longitude, AssistanceCasesCounts = 0 }: AssistanceArea): CaseArea[] {
  const place = { latitude: Number(Latitude), longitude: Number(Longitude) };
  if (!place.latitude || !place.longitude) return [];
  return [{ id: SubAreaId || undefined, place, count: AssistanceCasesCounts }];
}

/** The areas around a place, or all of them when nobody knows where the donor is. */
export const loadCaseAreas = act(async ({ api }, near?: Place): Promise<CaseArea[] | undefined> => {
  const reply = await api.GetAssistanceAreas({
    latitude: near?.latitude || null,
    longitude: near?.longitude || null,
  });
  return reply?.Data.flatMap(areaOf);
});

export const loadCasesOf = act(async ({ api }, area: Id) => {
  const reply = await api.GetAssistanceCasesByArea(area);
  return reply?.Data;
});
