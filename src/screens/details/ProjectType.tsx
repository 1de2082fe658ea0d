import { ScrollView } from 'react-native';
import { Header } from '../../components/page/Header';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

const NAME = 'Projects Information Modal';

interface ProjectTypeProps {
  title?: string;
  description?: string;
}

/** Explains one kind of donation. */
export default function ProjectType({ title, description }: ProjectTypeProps) {
  const close = useBack(NAME);
  useScreenVisits(NAME);
  return (
    <Box flex={1} backgroundColor="White">
      <Header buttons={[{ icon: 'close', label: appStrings.kit.close, onPress: close }]} />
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
