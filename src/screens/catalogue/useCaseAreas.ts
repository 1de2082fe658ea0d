import { useEffect, useRef, useState } from 'react';
import { type CaseArea, loadCaseAreas } from '../../domain/catalogue/cases';
import { useAppDispatch } from '../../hooks/store';
import { type Loaded, useLoaded } from '../../hooks/useLoaded';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { showAlert } from '../../platform/alert';
import { subscribeAppState } from '../../platform/appState';
import { openAppSettings } from '../../platform/links';
import type { Place, View } from '../../platform/map/place';
import { readPosition } from '../../platform/position';

/** Where the map stands while nobody knows where the donor is. */
export const start = { latitude: 25.333403631637697, longitude: 51.4639530115246, zoom: 13.3 };

const UNKNOWN_DELAY = 3000;

/** A position that can't be had is explained until there has been one, or the donor has been away from the app. */
let isWorthAWord = true;

function explainRefusal() {
  const { locationAccess, humanitarianCasesLocationAccessRequest } = legacyStrings;
  showAlert(locationAccess, humanitarianCasesLocationAccessRequest, [
    { text: appStrings.kit.close, style: 'cancel' },
    { text: appStrings.places.openSettings, onPress: () => void openAppSettings() },
  ]);
}

interface Visit {
  isOver?: boolean;
  /** The app has come back to the front, perhaps from the system's own question: that isn't put again. */
  isBack?: boolean;
  timer?: ReturnType<typeof setTimeout>;
}

/** The areas around the donor, to whom the map moves as soon as the phone tells where that is. */
export function useCaseAreas(moveTo: (view: View) => void): { areas: Loaded<CaseArea[]>; here?: Place } {
  const dispatch = useAppDispatch();
  const [here, setHere] = useState<Place>();
  const visit = useRef<Visit>({});

  async function locate(): Promise<Place | undefined> {
    const explains = isWorthAWord;
    const asks = !visit.current.isBack;
    visit.current.isBack = false;
    const reading = await readPosition({ asks });
    if (visit.current.isOver) return undefined;
    if ('place' in reading) {
      isWorthAWord = false;
      setHere(reading.place);
      moveTo({ ...reading.place, zoom: 11.7 });
      return reading.place;
    }
    // Far enough away to see where the areas are.
    if (!here) moveTo({ ...start, zoom: 10.8 });
    if (explains && reading.fault === 'refused') explainRefusal();
    else if (explains)
      visit.current.timer = setTimeout(() => showAlert(appStrings.places.positionUnknown), UNKNOWN_DELAY);
    return undefined;
  }

  const areas = useLoaded(async () => dispatch(loadCaseAreas(await locate())));
  const { again } = areas;

  useEffect(() => {
    const now: Visit = {};
    visit.current = now;
    const stop = subscribeAppState(state => {
      if (state !== 'active') return;
      isWorthAWord = false;
      now.isBack = true;
      again();
    });
    return () => {
      now.isOver = true;
      clearTimeout(now.timer);
      stop();
    };
  }, [again]);

  return { areas, here };
}
