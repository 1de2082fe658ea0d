import { useFonts } from 'expo-font';
import { Text } from '../../theme/kit';

const font = { CountryFlags: require('../../assets/flags/flags.woff2') };

/** Many computers have no flags among their characters, so the browser brings its own. */
export function Flag({ flag }: { flag: string }) {
  useFonts(font);
  return (
    <Text fontSize={22} lineHeight={28} fontFamily="CountryFlags">
      {flag}
    </Text>
  );
}
