import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DrawingName } from '../../assets/drawings';
import { DonateButton } from '../../components/DonateButton';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { PictureMessage } from '../../components/page/PictureMessage';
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
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <PictureMessage drawing={drawing} title={title} text={text}>
          {box && (
            <Box
              alignSelf="stretch"
              borderWidth={1}
              borderColor="Gray_2"
              borderRadius="card"
              overflow="hidden"
              marginTop="xl"
            >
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
        </PictureMessage>
      </ScrollView>
      <Box paddingHorizontal="l">
        <DonateButton withBorder text={{ title: button.title }} onPress={button.onPress} />
      </Box>
    </Box>
  );
}
