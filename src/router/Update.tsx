import { useSyncExternalStore } from 'react';
import { ForcedUpdate } from '../screens/start/ForcedUpdate';
import { container, openRoutes } from './navigation';

const subscribe = (listener: () => void) => container.addListener('state', listener);

const hasTabs = () => openRoutes().some(({ name }) => name === 'MainPage');

/** Asks for a newer version once the tabs are there, over whatever page: Android closes a dialog with its own page. */
export const Update = () => useSyncExternalStore(subscribe, hasTabs) && <ForcedUpdate />;
