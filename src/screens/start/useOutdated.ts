import { useEffect, useState } from 'react';
import { useAppSelector } from '../../hooks/store';
import { device } from '../../platform/device';
import { getStoreVersion } from '../../platform/storeVersion';
import type { RootState } from '../../store/rootReducer';
import { generalData } from '../../store/selectors';
import { isNewer, mustUpdate } from './versions';

/** What the charity last said, where that asks old versions for an update. */
function demandOf(state: RootState) {
  const general = generalData(state);
  return mustUpdate(general, device.os) ? general : undefined;
}

/** Whether the charity asks for a newer version that donors can have. Once it does so, only that version helps. */
export function useOutdated(): boolean {
  const demand = useAppSelector(demandOf);
  const [isOld, setOld] = useState(false);
  useEffect(() => {
    if (!demand) return;
    getStoreVersion().then(
      published => {
        if (published && isNewer(published, device.version)) setOld(true);
      },
      () => {},
    );
  }, [demand]);
  return isOld;
}
