import type { ComponentProps } from 'react';
import { ResultPage } from '../../components/page/ResultPage';
import { useNavigation } from '../../hooks/useNavigation';
import { leftToRight } from '../../localization/leftToRight';
import { Text } from '../../theme/kit';

interface ChangedPageProps extends Pick<ComponentProps<typeof ResultPage>, 'drawing' | 'title' | 'text'> {
  /** What it is now: a number, an address. */
  value?: string;
  hint?: string;
  /** Leads back to the tab that the donor came from. */
  button: string;
}

/** The donor's account has changed. */
export function ChangedPage({ value, hint, button, ...result }: ChangedPageProps) {
  const { navigate } = useNavigation();
  return (
    <ResultPage {...result} buttons={[{ title: button, onPress: () => navigate('MainPage') }]}>
      {value && (
        <Text variant="title_2_SemiBold" color="Primary" textAlign="center" marginTop="s" selectable>
          {leftToRight(value)}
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
