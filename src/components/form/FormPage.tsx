import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';
import type { DrawingName } from '../../assets/drawings';
import { Box, Text } from '../../theme/kit';
import { DonateButton } from '../DonateButton';
import { Drawing } from '../Drawing';
import { AboveKeyboard } from '../page/AboveKeyboard';
import { BusyCover } from '../page/BusyCover';
import { BarTitle, Header } from '../page/Header';
import { LightPage } from '../page/LightPage';
import { useFoot } from '../page/useFoot';
import { CodeButton } from './CodeButton';
import { FormScroll, GAP } from './FormScroll';

interface PageButton {
  title: string;
  onPress(): void;
  isOff?: boolean;
  /** It has a code sent, and tells when it can send another. */
  countsDown?: boolean;
}

export interface FormPageProps {
  /** Stands in the bar, as on every page. */
  title: string;
  onBack(): void;
  /** Stands at the end of the bar. */
  end?: ReactNode;
  drawing?: DrawingName;
  /** What the donor does here, where the title doesn't say it. */
  heading?: string;
  /** A few words under the heading. */
  text?: ReactNode;
  /** It stays in reach above the keyboard. */
  button?: PageButton;
  /** Nothing can be touched while something is sent. */
  isBusy?: boolean;
  /** Hears while the donor scrolls whether the end is in sight. */
  onMove?: (isAtEnd: boolean) => void;
  /** For a page that leads the donor to what is missing. */
  scroll?: Ref<ScrollViewInstance>;
  children: ReactNode;
}

/** What it is about, a few fields, one button. */
export function FormPage({
  title,
  onBack,
  end,
  drawing,
  heading,
  text,
  button,
  isBusy,
  onMove,
  scroll,
  children,
}: FormPageProps) {
  const paddingBottom = useFoot(16);
  return (
    <LightPage>
      <AboveKeyboard>
        <Header onBack={onBack} end={end}>
          <BarTitle numberOfLines={2}>{title}</BarTitle>
        </Header>
        <FormScroll ref={scroll} onMove={onMove} footer={button && GAP}>
          <Box paddingHorizontal="l" paddingTop="m" gap="l">
            {drawing && (
              <Box alignItems="center">
                <Drawing name={drawing} width={184} />
              </Box>
            )}
            {(heading || text) && <Introduction heading={heading} text={text} />}
            {children}
          </Box>
        </FormScroll>
        {button && (
          <Box paddingHorizontal="l" paddingTop="s" style={{ paddingBottom }}>
            <MainButton {...button} />
          </Box>
        )}
      </AboveKeyboard>
      {isBusy && <BusyCover />}
    </LightPage>
  );
}

const Introduction = ({ heading, text }: Pick<FormPageProps, 'heading' | 'text'>) => (
  <Box gap="s">
    {heading && (
      <Text variant="title_1_SemiBold" textAlign="center" accessibilityRole="header">
        {heading}
      </Text>
    )}
    {text && (
      <Text variant="bodyRegular" color="Muted" textAlign="center">
        {text}
      </Text>
    )}
  </Box>
);

const MainButton = ({ title, onPress, isOff, countsDown }: PageButton) => {
  const Button = countsDown ? CodeButton : DonateButton;
  return <Button text={{ title }} onPress={onPress} disabled={isOff} />;
};
