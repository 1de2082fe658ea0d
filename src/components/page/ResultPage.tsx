import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DrawingName } from '../../assets/drawings';
import { Box } from '../../theme/kit';
import { DonateButton } from '../DonateButton';
import { Header } from './Header';
import { LightPage } from './LightPage';
import { PictureMessage } from './PictureMessage';
import { useFoot } from './useFoot';

interface ResultPageProps {
  /** Only where the page below has more to offer than the buttons lead to. */
  onBack?: () => void;
  drawing: DrawingName;
  title: string;
  text?: string;
  /** The ways on, at the lower edge. Of several, the first is the main one. */
  buttons: readonly { title: string; onPress: () => void }[];
  /** Whatever else there is to say, below the text. */
  children?: ReactNode;
}

/** How something ended that the donor has done or waited for. */
export function ResultPage({ onBack, drawing, title, text, buttons, children }: ResultPageProps) {
  const { top } = useSafeAreaInsets();
  const paddingBottom = useFoot(24);
  return (
    <LightPage style={{ paddingTop: onBack ? 0 : top, paddingBottom }}>
      {onBack && <Header onBack={onBack} />}
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <PictureMessage drawing={drawing} title={title} text={text}>
          {children}
        </PictureMessage>
      </ScrollView>
      <Box paddingHorizontal="l" paddingTop="s" gap="xs">
        {buttons.map(({ title: name, onPress }, place) => (
          <DonateButton
            key={name}
            withBorder={place > 0 || buttons.length === 1}
            text={{ title: name }}
            onPress={onPress}
          />
        ))}
      </Box>
    </LightPage>
  );
}
