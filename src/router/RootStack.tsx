import { addCode } from '../hooks/useCode';
import Home from '../screens/home/Home';
import Launch from '../screens/start/Launch';
import { createStack } from './createStack';
import { routes, tabs } from './routes';
import Tabs from './Tabs';

// What every start shows comes with the first code.
addCode(routes.SplashScreen[0], Launch);
addCode(routes.MainPage[0], Tabs);
addCode(tabs.Main[0], Home);

export const RootStack = createStack(routes);
