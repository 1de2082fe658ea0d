/*
 * Turns the loader of a screen's code into a component that a navigator can draw. The page is
 * white while the code is on its way, then shows the screen; a failed load or a broken screen
 * gives way to an error page with a retry. A context around all these states carries navigation
 * bound to the key of the route.
 */
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { type ComponentType, memo, useMemo } from 'react';
import { ActivityIndicator } from 'react-native';
import { FailedToLoad, type FailedToLoadProps } from '../components/page/FailedToLoad';
import { Header } from '../components/page/Header';
import { type AppNavigation, AppNavigationContext } from '../contexts/AppNavigation';
import { PageLayers } from '../contexts/PageLayers';
import { openOrLogin } from '../domain/session/opening';
import { useAppDispatch } from '../hooks/store';
import { type Load, useCode } from '../hooks/useCode';
import { useIsLate } from '../hooks/useIsLate';
import { useNavigation } from '../hooks/useNavigation';
import { appStrings } from '../localization/strings';
import { Colors } from '../theme/colors';
import { Box } from '../theme/kit';
import { openIcon, openLink } from './links/openLink';
import { navigationFrom, openRoutes } from './navigation';
import { PageGuard } from './PageGuard';

/** A screen's code mostly arrives before anybody would want to see something turn. */
const PATIENCE = 400;

/**
 * A load that ends before useIsLate reports goes straight from the white page to the screen,
 * without a spinner that flashes up.
 */
const Loading = () =>
  useIsLate(PATIENCE) ? (
    <ActivityIndicator accessibilityLabel={appStrings.kit.loading} color={Colors.Primary} style={{ flex: 1 }} />
  ) : null;

/** Stands in for a page that can't be shown: the donor tries again, or goes back. */
function MissingPage(failure: FailedToLoadProps) {
  const { goBack } = useNavigation();
  // With a single route open there is nothing to go back to, so the header gets no handler.
  return (
    <Box flex={1} backgroundColor="White">
      <Header onBack={openRoutes().length > 1 ? goBack : undefined} />
      <FailedToLoad {...failure} />
    </Box>
  );
}

/**
 * The object keeps its identity while the key and dispatch stay the same; otherwise each render
 * would hand the context a new value and draw its consumers again.
 */
function useScreenNavigation(key: string) {
  const dispatch = useAppDispatch();
  return useMemo(
    (): AppNavigation => ({
      ...navigationFrom(key),
      // Here and below, void drops what dispatch returns: callers can't wait for the page to open.
      openOrLogin: (...target) => void dispatch(openOrLogin(...target)),
      openLink: (...link) => void dispatch(openLink(...link)),
      openIcon: (...icon) => void dispatch(openIcon(...icon)),
    }),
    [key, dispatch],
  );
}

interface RouteScreenProps {
  load: Load;
  route: RouteProp<ParamListBase>;
}

/**
 * Skips a render as long as the loader and the route are the same objects as before.
 */
const RouteScreen = memo(({ load, route }: RouteScreenProps) => {
  const navigation = useScreenNavigation(route.key);
  const { Component: Screen, hasFailed, fetch } = useCode(load as Load<ComponentType<object>>);
  return (
    <AppNavigationContext value={navigation}>
      {Screen ? (
        <PageGuard broken={again => <MissingPage onRetry={again} />}>
          <PageLayers>
            <Screen {...route.params} />
          </PageLayers>
        </PageGuard>
      ) : hasFailed ? (
        <MissingPage onRetry={fetch} text={appStrings.kit.unreached} drawing="offline" />
      ) : (
        <Box flex={1} backgroundColor="White">
          <Loading />
        </Box>
      )}
    </AppNavigationContext>
  );
});

/** What a navigator draws for a route: its screen, loaded at the first visit, with the parameters as properties. */
export const screenOf =
  (load: Load) =>
  ({ route }: Pick<RouteScreenProps, 'route'>) => <RouteScreen load={load} route={route} />;
