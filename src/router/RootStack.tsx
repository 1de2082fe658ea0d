import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import Launch from '../screens/start/Launch';
import { presets } from './presets';
import { screenOf } from './RouteScreen';
import { type Route, routes, tabs } from './routes';
import { addScreen, fetchScreen } from './screenCode';

const Stack = createNativeStackNavigator();

addScreen(routes.SplashScreen[0], Launch);

const screens = Object.entries<Route>(routes).map(([name, [load, preset]]) => (
  <Stack.Screen key={name} name={name} options={preset && presets[preset]}>
    {screenOf(load)}
  </Stack.Screen>
));

/** Fetches the first tab's code while the start-up sequence still talks to the service. */
function fetchHome() {
  for (const [load] of [routes.MainPage, tabs.Main]) fetchScreen(load).catch(() => {});
}

export function RootStack() {
  useEffect(fetchHome, []);
  return (
    <Stack.Navigator initialRouteName="SplashScreen" screenOptions={{ headerShown: false }}>
      {screens}
    </Stack.Navigator>
  );
}
