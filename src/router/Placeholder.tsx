import { useRoute } from '@react-navigation/native';
import { useNavigation } from '../hooks/useNavigation';
import { Box, Text } from '../theme/kit';

/** Stands where a screen isn't built yet. */
export function Placeholder() {
  const { name } = useRoute();
  const { goBack } = useNavigation();
  return (
    <Box flex={1} backgroundColor="Background" alignItems="center" justifyContent="center">
      <Text variant="title_2_SemiBold" onPress={goBack}>
        {name}
      </Text>
    </Box>
  );
}
