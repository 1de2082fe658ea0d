import { plainText } from '../../donations/plainText';
import { Box, Text } from '../../theme/kit';
import { ReadMore } from './ReadMore';

interface AboutTextProps {
  title: string;
  /** As the service sends it, with its markup. */
  text?: string | null;
}

export const AboutText = ({ title, text }: AboutTextProps) => (
  <Box paddingHorizontal="l">
    <Text variant="title_2_Meduim" accessibilityRole="header" marginBottom="xs">
      {title}
    </Text>
    <ReadMore text={plainText(text)} />
  </Box>
);
