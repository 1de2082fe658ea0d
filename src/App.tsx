/*
 * Creates the app's store when the module loads and draws the whole tree around it. The overlays
 * for loading, alerts, updates and lost connections are siblings of the navigation container but
 * still inside Providers, so they share its store and contexts with the pages. On mounting, the
 * app also begins to listen for links, starts the visit recording and follows the app's state.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect, useLayoutEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { GestureRoot } from './components/motion/GestureRoot';
import { Loading } from './components/page/Loading';
import { ToastProvider } from './components/toast/ToastProvider';
import { toasts } from './components/toast/toastQueue';
import { DesignProvider } from './contexts/DesignContext';
import { RecaptchaProvider } from './contexts/Recaptcha';
import { TimerProvider } from './contexts/Timer';
import { endSession } from './domain/session/ended';
import { subscribeAppState } from './platform/appState';
import { facebook } from './platform/facebook';
import { hearLinks } from './platform/incomingLinks';
import { isRTL } from './platform/layoutDirection';
import { sessionRecording } from './platform/sessionRecording';
import { container, navigation } from './router/navigation';
import { OnItsWay } from './router/OnItsWay';
import { RootStack } from './router/RootStack';
import { Update } from './router/Update';
import { OfflineOverlay } from './screens/start/OfflineOverlay';
import { SystemAlert } from './screens/start/SystemAlert';
import { SystemToast } from './screens/start/SystemToast';
import { createAppStore } from './store/appStore';
import { Colors } from './theme/colors';
import { ThemeProvider } from './theme/kit';

const { showToast, problemInSight } = toasts;
/**
 * Made once outside the component, so drawing App again can't replace it and lose its state.
 */
export const store = createAppStore({ navigation, showToast, problemInSight, endSession });

/** Mirrors the rows of the browser app; phones do so by themselves. */
const direction = { dir: isRTL ? 'rtl' : 'ltr' };

/**
 * Spreading is shallow, so the colours are copied as well; giving only a background would drop the
 * theme's other colours.
 */
const navigationTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.White } };

/** A stay in another app, to pay or to read a code, belongs to the same visit. */
const SHORT_BREAK = 180_000;

function useVisitRecording() {
  // Pages tell it of themselves as soon as they are drawn.
  useLayoutEffect(() => sessionRecording.start(), []);
  // Runs after the layout effect above, so the recording has started before a change of app state
  // can reach it. The returned function ends the subscription on unmounting. While the app is
  // active no break is allowed; any other state allows SHORT_BREAK.
  useEffect(() => {
    facebook.start();
    return subscribeAppState(state => sessionRecording.allowShortBreak(state === 'active' ? false : SHORT_BREAK));
  }, []);
}

/**
 * The order matters: a provider can use only the contexts outside it. Toasts, for example, can
 * read the theme and the safe area, but not the timer.
 */
const Providers = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ThemeProvider>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <DesignProvider>
          <ToastProvider>
            <RecaptchaProvider>
              <TimerProvider>{children}</TimerProvider>
            </RecaptchaProvider>
          </ToastProvider>
        </DesignProvider>
      </SafeAreaProvider>
    </ThemeProvider>
  </Provider>
);

export function App() {
  // Whatever hearLinks returns is taken by React as the clean-up, so it must return a function or
  // nothing.
  useEffect(hearLinks, []);
  useVisitRecording();
  return (
    <GestureRoot style={styles.whole}>
      <View {...direction} style={styles.whole}>
        <Providers>
          <StatusBar animated barStyle="dark-content" />
          <NavigationContainer
            theme={navigationTheme}
            ref={container}
            direction={isRTL ? 'rtl' : 'ltr'}
            documentTitle={{ enabled: false }}
          >
            <RootStack />
          </NavigationContainer>
          <OnItsWay />
          <OfflineOverlay />
          <Update />
          <SystemAlert />
          <SystemToast />
          <Loading />
        </Providers>
      </View>
    </GestureRoot>
  );
}

/**
 * Needed on both the gesture root and the view inside it: if either lacked it, the pages would
 * have no full height to fill.
 */
const styles = StyleSheet.create({ whole: { flex: 1 } });
