import Launch from '../screens/start/Launch';
import { createStack } from './createStack';
import { routes } from './routes';
import { addScreen } from './screenCode';

addScreen(routes.SplashScreen[0], Launch);

export const RootStack = createStack(routes);
