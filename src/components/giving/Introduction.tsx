import { plainText } from '../../domain/common/plainText';
import { Box, Text } from '../../theme/kit';
import { Divider } from '../page/Divider';

/** Below a large picture: what the donation is for. */
export const Introduction = ({ title, text }: { title?: string; text?: string }) => (
  <Box gap="s">
    <Text variant="large_3_SemiBold" accessibilityRole="header">
      {title}
    </Text>
    {text ? <Text variant="title_3_Regular">{plainText(text)}</Text> : null}
    <Divider marginTop="m" />
  </Box>
);
