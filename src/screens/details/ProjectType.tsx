import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '../../components/Icon';
import { Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box, Text } from '../../theme/kit';

const NAME = 'Projects Information Modal';

interface ProjectTypeProps {
  title?: string;
  description?: string;
}

/** Explains one kind of donation. */
export default function ProjectType({ title, description }: ProjectTypeProps) {
  const { goBack } = useNavigation();
  const { top } = useSafeAreaInsets();
  useScreenVisits(NAME);
  const close = () => {
    sessionRecording.logEvent('backbutton', { pageName: inLanguage(`${NAME}_{language}`) });
    goBack();
  };
  return (
    <Box flex={1} backgroundColor="White" style={{ paddingTop: top + 10 }}>
      <Touch
        label={appStrings.kit.close}
        onPress={close}
        alignSelf="flex-end"
        width={44}
        height={44}
        marginHorizontal="m"
        alignItems="center"
        justifyContent="center"
      >
        <Icon name="close" size={28} />
      </Touch>
      <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
        <Text variant="large_3_SemiBold" accessibilityRole="header">
          {title}
        </Text>
        <Text variant="bodyRegular" lineHeight={24}>
          {description}
        </Text>
      </ScrollView>
    </Box>
  );
}
