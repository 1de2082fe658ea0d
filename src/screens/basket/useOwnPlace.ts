import { useEffect, useEffectEvent, useState } from 'react';
import { appStrings } from '../../localization/strings';
import { showAlert } from '../../platform/alert';
import { openAppSettings } from '../../platform/links';
import type { Place } from '../../platform/map/place';
import { readPosition } from '../../platform/position';
import type { Located } from '../../platform/positionReading';

const RETRY = 500;

function explainRefusal() {
  const { places, kit } = appStrings;
  showAlert(kit.charity, places.turnOnLocation, [
    { text: kit.close, style: 'cancel' },
    { text: places.openSettings, onPress: () => void openAppSettings() },
  ]);
}

/** Looks where the donor is when the page opens, and whenever it is asked to. */
export function useOwnPlace(onFound: (found: Located, isAsked: boolean) => void) {
  const [here, setHere] = useState<Place>();
  const [asked, setAsked] = useState(0);
  const tell = useEffectEvent(onFound);

  useEffect(() => {
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const isAsked = asked > 0;
    async function locate(isAgain = false) {
      const reading = await readPosition();
      if (isOver) return;
      if ('place' in reading) {
        // A phone that knows nothing may answer with zeros.
        if (!reading.place.latitude || !reading.place.longitude) return;
        setHere(reading.place);
        tell(reading, isAsked);
        return;
      }
      if (reading.fault === 'refused') explainRefusal();
      else if (isAsked && !isAgain) showAlert(appStrings.places.positionUnknown);
      if (reading.fault === 'unknown') timer = setTimeout(() => locate(true), RETRY);
    }
    void locate();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [asked]);

  return { here, locate: () => setAsked(times => times + 1) };
}
