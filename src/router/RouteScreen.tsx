import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { type ComponentType, lazy, memo, Suspense, useMemo } from 'react';
import { ActivityIndicator } from 'react-native';
import { openOrLogin } from '../actions/opening';
import { AppNavigationContext } from '../contexts/AppNavigation';
import { useAppDispatch } from '../hooks/store';
import { Colors } from '../theme/colors';
import { Box } from '../theme/kit';
import { openIcon, openLink } from './links/openLink';
import { navigationFrom } from './navigation';
import type { Load } from './routes';

const Loading = () => (
  <Box flex={1} backgroundColor="White" justifyContent="center">
    <ActivityIndicator color={Colors.Primary} />
  </Box>
);

function useScreenNavigation(key: string) {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      ...navigationFrom(key),
      openOrLogin: (...target: Parameters<typeof openOrLogin>) => void dispatch(openOrLogin(...target)),
      openLink: (...link: Parameters<typeof openLink>) => void dispatch(openLink(...link)),
      openIcon: (...icon: Parameters<typeof openIcon>) => void dispatch(openIcon(...icon)),
    }),
    [key, dispatch],
  );
}

interface RouteScreenProps {
  screen: ComponentType<object>;
  route: RouteProp<ParamListBase>;
}

const RouteScreen = memo(({ screen: Screen, route }: RouteScreenProps) => (
  <AppNavigationContext value={useScreenNavigation(route.key)}>
    <Suspense fallback={<Loading />}>
      <Screen {...route.params} />
    </Suspense>
  </AppNavigationContext>
));

/** What a navigator draws for a route: its screen, loaded at the first visit, with the parameters as properties. */
export function screenOf(load: Load) {
  const screen = lazy(load as () => Promise<{ default: ComponentType<object> }>);
  return ({ route }: Pick<RouteScreenProps, 'route'>) => <RouteScreen screen={screen} route={route} />;
}
