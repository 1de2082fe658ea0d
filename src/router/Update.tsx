import { useSyncExternalStore } from 'react';
import { ForcedUpdate } from '../screens/start/ForcedUpdate';
import { useOutdated } from '../screens/start/useOutdated';
import { container, openRoutes } from './navigation';

const subscribe = (listener: () => void) => container.addListener('state', listener);

const hasTabs = () => openRoutes().some(({ name }) => name === 'MainPage');

/** Lies over whatever page once the tabs are there: Android closes a dialog with its own page. */
const OverTabs = () => useSyncExternalStore(subscribe, hasTabs) && <ForcedUpdate />;

/** Only who needs an update watches the pages: that takes time, and a start has none. */
export const Update = () => useOutdated() && <OverTabs />;
