import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { Box, Text } from '../../theme/kit';
import { Checkbox } from './Checkbox';
import { termsPages } from './termsPages';

interface TermsAndConditionsProps {
  text1: string;
  /** The words that open the terms. */
  text2?: string;
  /** A note under the row. */
  text3?: string;
  url?: string;
  value: boolean;
  onChange(hasAgreed: boolean): void;
}

/** "I agree to the terms": a tick, and a link that leaves it as it is. */
export function TermsAndConditions({
  text1,
  text2,
  text3,
  url = termsPages.donation,
  value,
  onChange,
}: TermsAndConditionsProps) {
  const { navigate } = useNavigation();
  const openTerms = () => navigate('WebView', { title: legacyStrings.termAndCondition, url });
  return (
    <Box flexDirection="row" alignItems="flex-start" gap="s">
      <Checkbox label={text2 ? `${text1} ${text2}` : text1} value={value} onChange={onChange} size={18} />
      <Box flex={1}>
        <Text variant={text2 ? 'bodyRegular' : 'bodyMeduim'} onPress={() => onChange(!value)}>
          {text1}
          {text2 ? ' ' : null}
          {text2 ? (
            <Text variant="bodyMeduim" textDecorationLine="underline" accessibilityRole="link" onPress={openTerms}>
              {text2}
            </Text>
          ) : null}
        </Text>
        {text3 ? (
          <Text variant="Caption_1_Regular" marginTop="ss">
            {text3}
          </Text>
        ) : null}
      </Box>
    </Box>
  );
}
