import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ForcedUpdate } from '../screens/start/ForcedUpdate';
import { screenOf } from './RouteScreen';
import { type Route, tabs } from './routes';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

const screens = Object.entries<Route>(tabs).map(([name, [load]]) => (
  <Tab.Screen key={name} name={name}>
    {screenOf(load)}
  </Tab.Screen>
));

const drawBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/** The five tabs; each is made when it is first opened, and stays. */
export default function Tabs() {
  return (
    <>
      <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={drawBar}>
        {screens}
      </Tab.Navigator>
      <ForcedUpdate />
    </>
  );
}
