import { useEffect } from 'react';
import Launch from '../screens/start/Launch';
import { createStack } from './createStack';
import { routes, tabs } from './routes';
import { addScreen, fetchScreen } from './screenCode';

const Stack = createStack(routes);

addScreen(routes.SplashScreen[0], Launch);

/** Fetches the first tab's code while the start-up sequence still talks to the service. */
function fetchHome() {
  for (const [load] of [routes.MainPage, tabs.Main]) fetchScreen(load).catch(() => {});
}

export function RootStack() {
  useEffect(fetchHome, []);
  return <Stack />;
}
