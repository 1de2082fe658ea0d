import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Arrival } from '../components/motion/Pause';
import { Entrance } from './Entrance';
import { presets } from './presets';
import { screenOf } from './RouteScreen';
import type { Route } from './routes';

/** A stack of the routes in a table, the first in front. */
export function createStack(table: Record<string, Route>) {
  const Stack = createNativeStackNavigator();
  const screens = Object.entries(table).map(([name, [load, preset]]) => (
    <Stack.Screen
      key={name}
      name={name}
      options={preset && presets[preset]}
      layout={({ children }) => (
        <Entrance preset={preset}>
          {children}
          <Arrival />
        </Entrance>
      )}
    >
      {screenOf(load)}
    </Stack.Screen>
  ));
  return () => <Stack.Navigator screenOptions={{ headerShown: false }}>{screens}</Stack.Navigator>;
}
