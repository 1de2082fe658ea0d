import { registerRootComponent } from 'expo';
import { App, store } from './App';
import { stayInside } from './platform/backKey';
import { pressByKeys } from './platform/keyboard';
import { keepLaunchScreen } from './platform/launchScreen';
import { marketing } from './platform/marketing';
import { messaging } from './platform/messaging';
import { onOpening } from './platform/opening';
import { container } from './router/navigation';
import { startAhead } from './router/prepare';

keepLaunchScreen();
pressByKeys();

stayInside(() => {
  const hasPages = container.canGoBack();
  if (hasPages) container.goBack();
  return hasPages;
});

// Runs without any screen, while the app is in the background or closed.
messaging.setBackgroundHandler(({ data }) => {
  if (data?.source === 'Insider') marketing.handleNotification(data);
});

onOpening(() => startAhead(store.dispatch));
registerRootComponent(App);
