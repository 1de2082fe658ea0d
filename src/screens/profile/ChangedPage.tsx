import type { ComponentProps } from 'react';
import { ResultPage } from '../../components/page/ResultPage';
import { useNavigation } from '../../hooks/useNavigation';
import { Text } from '../../theme/kit';

interface ChangedPageProps extends Pick<ComponentProps<typeof ResultPage>, 'drawing' | 'title' | 'text'> {
  /** What it is now: a number, an address. */
  value?: string;
  hint?: string;
  /** Leads home. */
  button: string;
}

/** The donor's account has changed. */
export function ChangedPage({ value, hint, button, ...result }: ChangedPageProps) {
  const { navigate } = useNavigation();
  return (
    <ResultPage {...result} buttons={[{ title: button, onPress: () => navigate('MainPage') }]}>
      {value && (
        // Numbers and addresses read from left to right in either language.
        <Text variant="title_2_SemiBold" color="Primary" textAlign="center" marginTop="s" selectable>
          {`\u2066${value}\u2069`}
        </Text>
      )}
      {hint && (
        <Text variant="bodyRegular" color="Muted" textAlign="center" marginTop="l" maxWidth={300}>
          {hint}
        </Text>
      )}
    </ResultPage>
  );
}
