import { getFocusedRouteNameFromRoute, type ParamListBase, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Arrival } from '../components/motion/Pause';
import { Entrance } from './Entrance';
import { type Preset, presets } from './presets';
import { screenOf } from './RouteScreen';
import { giftRoutes, type Route } from './routes';

const inner: Record<string, Route | undefined> = giftRoutes;

const optionsOf = (preset?: Preset): NativeStackNavigationOptions => (preset ? presets[preset] : {});

/** A swipe that an inner page forbids, an iPhone offers to the stack around it: that would take all its pages away. */
function isHeldInside(route: RouteProp<ParamListBase>): boolean {
  const [, preset] = inner[getFocusedRouteNameFromRoute(route) ?? ''] ?? [];
  return optionsOf(preset).gestureEnabled === false;
}

// From iOS 26 on the way back would begin anywhere, and a swipe to an earlier tab would leave the page.
const everywhere = { headerShown: false, fullScreenGestureEnabled: false };

/** A stack of the routes in a table, the first in front. */
export function createStack(table: Record<string, Route>) {
  const Stack = createNativeStackNavigator();
  const screens = Object.entries(table).map(([name, [load, preset]]) => (
    <Stack.Screen
      key={name}
      name={name}
      options={({ route }) => ({ ...optionsOf(preset), ...(isHeldInside(route) && presets.stay) })}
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
  return () => <Stack.Navigator screenOptions={everywhere}>{screens}</Stack.Navigator>;
}
