/*
 * Sets a flag beside a one-line country name, both smaller when `isSmall`; without an `id` the
 * flag has no source but keeps its width, so the name doesn't shift.
 */
import type { Id } from '../../services/records/replies';
import { getCountryFlag } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { CountryFlag } from './CountryFlag';

interface CountryProps {
  id?: Id;
  name?: string;
  isSmall?: boolean;
}

/** Where the help goes. */
export const Country = ({ id, name, isSmall = false }: CountryProps) => (
  <Box flexDirection="row" alignItems="center" gap="s" flexShrink={1}>
    <CountryFlag source={id ? getCountryFlag(id) : undefined} width={isSmall ? 20 : 24} />
    <Text variant={isSmall ? 'Caption_1_Regular' : 'bodyRegular'} numberOfLines={1} flexShrink={1}>
      {name}
    </Text>
  </Box>
);
