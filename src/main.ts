import { registerRootComponent } from 'expo';
import { App, store } from './App';
import { keepLaunchScreen } from './platform/launchScreen';
import { marketing } from './platform/marketing';
import { messaging } from './platform/messaging';
import { startAhead } from './router/prepare';

keepLaunchScreen();

// Runs without any screen, while the app is in the background or closed.
messaging.setBackgroundHandler(({ data }) => {
  if (data?.source === 'Insider') marketing.handleNotification(data);
});

registerRootComponent(App);
startAhead(store.dispatch);
