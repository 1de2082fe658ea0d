import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DrawingName } from '../../assets/drawings';
import { DonateButton } from '../../components/DonateButton';
import { Drawing } from '../../components/Drawing';
import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { Box, Text } from '../../theme/kit';

interface ResultPageProps {
  drawing: DrawingName;
  title: string;
  text: string;
  /** In the words of somebody else, such as the bank. */
  box?: { title: string; text?: string };
  button: { title: string; onPress: () => void };
}

/** How something ended that the donor waited for. */
export function ResultPage({ drawing, title, text, box, button }: ResultPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor="White" style={{ paddingTop: top, paddingBottom: Math.max(bottom, 24) }}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 24 }}>
        <Box alignItems="center">
          <Drawing name={drawing} />
          <Text variant="title_1_SemiBold" textAlign="center" marginTop="l" accessibilityRole="header">
            {title}
          </Text>
          <Text variant="bodyRegular" textAlign="center" marginTop="s">
            {text}
          </Text>
        </Box>
        {box && (
          <Box borderWidth={1} borderColor="Gray_2" borderRadius="m" overflow="hidden" marginTop="xl">
            <Box
              height={50}
              justifyContent="center"
              backgroundColor="Gray_4"
              borderBottomWidth={1}
              borderColor="Gray_2"
            >
              <Text variant="bodyMeduim" textAlign="center">
                {box.title}
              </Text>
            </Box>
            <Box padding="m" minHeight={56} justifyContent="center" role="alert">
              <Text variant="bodyRegular" textAlign="center">
                {box.text}
              </Text>
            </Box>
          </Box>
        )}
      </ScrollView>
      <Box paddingHorizontal="l">
        <DonateButton dimension={{ height: 48 }} withBorder text={{ title: button.title }} onPress={button.onPress} />
      </Box>
    </Box>
  );
}
