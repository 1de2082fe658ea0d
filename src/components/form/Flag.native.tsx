import { Text } from '../../theme/kit';

export const Flag = ({ flag }: { flag: string }) => (
  <Text fontSize={22} lineHeight={28}>
    {flag}
  </Text>
);
