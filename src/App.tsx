import { useFonts } from 'expo-font';
import { Logo } from './components/Logo';
import { appStrings } from './localization/strings';
import { fontFiles } from './theme/fonts';
import { Box, Text, ThemeProvider } from './theme/kit';

export function App() {
  const [fontsLoaded] = useFonts(fontFiles);
  if (!fontsLoaded) return null;
  return (
    <ThemeProvider>
      <Box flex={1} backgroundColor="White" alignItems="center" justifyContent="center" padding="l">
        <Logo size={112} />
        <Text variant="large_2_SemiBold" color="Primary" marginTop="m">
          Halvera
        </Text>
        <Text variant="title_3_Regular" marginTop="s">
          {appStrings.bottomTabBar.Home}
        </Text>
      </Box>
    </ThemeProvider>
  );
}
