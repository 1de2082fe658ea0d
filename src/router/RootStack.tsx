import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { presets } from './presets';
import { screenOf } from './RouteScreen';
import { type Route, routes } from './routes';

const Stack = createNativeStackNavigator();

const screens = Object.entries<Route>(routes).map(([name, [load, preset]]) => (
  <Stack.Screen key={name} name={name} options={preset && presets[preset]}>
    {screenOf(load)}
  </Stack.Screen>
));

export const RootStack = () => (
  <Stack.Navigator initialRouteName="SplashScreen" screenOptions={{ headerShown: false }}>
    {screens}
  </Stack.Navigator>
);
