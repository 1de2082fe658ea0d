import type { ReactNode, Ref } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../../theme/kit';
import { FormScroll } from '../form/FormScroll';
import { Pause } from '../motion/Pause';
import { AboveKeyboard } from '../page/AboveKeyboard';
import { BusyCover } from '../page/BusyCover';
import { DetailPage } from '../page/DetailPage';
import { BAR_HEIGHT } from '../page/Header';
import { LightPage } from '../page/LightPage';
import { useShownEnd } from '../page/useScroll';
import { DonationTotal, type TotalOptions } from './DonationTotal';
import type { Donation } from './useDonation';

/** What the sheet with the total hides of the page. */
const SHEET = 196;

interface BarProps {
  header: ReactNode;
  /** Above the blocks, from edge to edge. */
  top?: ReactNode;
}

interface PictureProps {
  /** Its address: a large picture that leaves as the page scrolls, with a bar over it. */
  picture: string | undefined;
  title?: string;
  onBack: () => void;
}

type DonationPageProps = (BarProps | PictureProps) & {
  donation: Pick<Donation, 'total' | 'parts' | 'gift' | 'isBusy' | 'give'>;
  /** What the sheet with the total tells besides. */
  total?: TotalOptions;
  /** A choice that brings the end of the page into view. */
  showsEndAfter?: unknown;
  /** An offset beyond which that choice doesn't scroll, where a long page has its next step before the end. */
  furthest?: number;
  /** The blocks, from top to bottom. */
  children: ReactNode;
};

interface FrameProps {
  scroll: Ref<ScrollViewInstance>;
  covered: number;
  /** The sheet with the total. */
  sheet: ReactNode;
  /** Lies over all but the way back. */
  cover: ReactNode;
  children: ReactNode;
}

const UnderBar = ({ header, top, scroll, covered, sheet, cover, children }: BarProps & FrameProps) => (
  <LightPage>
    {header}
    <Box flex={1}>
      <FormScroll ref={scroll} covered={covered}>
        <Box gap="xl" paddingTop={top ? undefined : 'm'}>
          {top}
          {children}
        </Box>
      </FormScroll>
      {sheet}
      {cover}
    </Box>
  </LightPage>
);

function UnderPicture({ scroll, covered, sheet, cover, children, ...head }: PictureProps & FrameProps) {
  const { top } = useSafeAreaInsets();
  return (
    <DetailPage
      head="donation"
      {...head}
      scroll={scroll}
      foot={<Box height={covered} />}
      sheets={
        <>
          {sheet}
          <Box pointerEvents="box-none" style={[StyleSheet.absoluteFill, { top: top + BAR_HEIGHT }]}>
            {cover}
          </Box>
        </>
      }
    >
      {children}
    </DetailPage>
  );
}

/** A page on which a donor chooses what to give: what it is about, blocks that scroll, and the sheet with the total. */
export function DonationPage({ donation, total, showsEndAfter, furthest, children, ...head }: DonationPageProps) {
  const frame = {
    scroll: useShownEnd(showsEndAfter, furthest),
    covered: donation.total > 0 ? SHEET : 0,
    sheet: <DonationTotal {...donation} {...total} />,
    // A second tap that outlasts the first one's answer has not read it.
    cover: donation.isBusy ? <BusyCover /> : <Pause />,
    children: (
      <Box gap="xl" paddingHorizontal="l">
        {children}
      </Box>
    ),
  };
  return (
    <AboveKeyboard>
      {'header' in head ? <UnderBar {...head} {...frame} /> : <UnderPicture {...head} {...frame} />}
    </AboveKeyboard>
  );
}
