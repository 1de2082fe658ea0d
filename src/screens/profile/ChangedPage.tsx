import type { ComponentProps } from 'react';
import { ResultPage } from '../../components/page/ResultPage';
import { useBackKey } from '../../hooks/useBackKey';
import { useNavigation } from '../../hooks/useNavigation';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { leftToRight } from '../../localization/leftToRight';
import { Text } from '../../theme/kit';

interface ChangedPageProps extends Pick<ComponentProps<typeof ResultPage>, 'drawing' | 'title' | 'text'> {
  /** What it is now: a number, an address. */
  value?: string;
  hint?: string;
  /** Leads back to the tab that the donor came from. */
  button: string;
  /** The pages below have done their work: the back key leads on, too. */
  isLast?: boolean;
}

/** The donor's account has changed. */
export function ChangedPage({ value, hint, button, isLast = false, ...result }: ChangedPageProps) {
  const { navigate } = useNavigation();
  const leave = () => navigate('MainPage');
  useBackKey(isLast, leave);
  useUnrecorded();
  return (
    <ResultPage {...result} buttons={[{ title: button, onPress: leave }]}>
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
