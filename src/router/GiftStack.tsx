import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { presets } from './presets';
import { screenOf } from './RouteScreen';
import { giftRoutes, type Route } from './routes';

const Stack = createNativeStackNavigator();

const screens = Object.entries<Route>(giftRoutes).map(([name, [load, preset]]) => (
  <Stack.Screen key={name} name={name} options={preset && presets[preset]}>
    {screenOf(load)}
  </Stack.Screen>
));

export default function GiftStack() {
  return <Stack.Navigator screenOptions={{ headerShown: false }}>{screens}</Stack.Navigator>;
}
