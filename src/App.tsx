import { NavigationContainer } from '@react-navigation/native';
import { useFonts } from 'expo-font';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { isRTL } from './platform/layoutDirection';
import { showNativeToast } from './platform/nativeToast';
import { container, navigation } from './router/navigation';
import { RootStack } from './router/RootStack';
import { createAppStore } from './store/appStore';
import { fontFiles } from './theme/fonts';
import { ThemeProvider } from './theme/kit';

const store = createAppStore({
  navigation,
  showToast: ({ title, message }) => showNativeToast(message ?? title ?? ''),
});

/** Mirrors the rows of the browser app; phones do so by themselves. */
const direction = { dir: isRTL ? 'rtl' : 'ltr' };

export function App() {
  const [fontsLoaded] = useFonts(fontFiles);
  if (!fontsLoaded) return null;
  return (
    <GestureHandlerRootView style={styles.whole}>
      <Provider store={store}>
        <ThemeProvider>
          <SafeAreaProvider>
            <View {...direction} style={styles.whole}>
              <NavigationContainer ref={container} direction={isRTL ? 'rtl' : 'ltr'} documentTitle={{ enabled: false }}>
                <RootStack />
              </NavigationContainer>
            </View>
          </SafeAreaProvider>
        </ThemeProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
