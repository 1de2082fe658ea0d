import { useCallback, useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { DonationPage } from '../../components/giving/DonationPage';
import { DonationTotal } from '../../components/giving/DonationTotal';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import { donationTypes, kindRow } from '../../domain/common/kinds';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { marketing } from '../../platform/marketing';
import { inLanguage, sameName } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import { share } from '../../platform/share';
import { Box } from '../../theme/kit';
import { type AddToBasketParams, blocksOf, type Cause, causeOf, identityOf } from './addToBasket';
import { blocks } from './blocks';
import { Celebration } from './Celebration';
import { useDonation } from './useDonation';

/** Tells of each visit, and gives the name under which session recording knows the page. */
function useReports({ kind, product }: Cause): string {
  const pageName = `AddToBasket ${kindRow(kind)?.reports.page}`;
  const giver = useAppSelector(({ auth }) => auth.donorId || auth.tempDonorId);
  useScreenVisits(pageName);
  useScreenFocus(() =>
    marketing.logEvent('donation_initiated', {
      user_id: String(giver),
      name: product.TitleEn ?? 'null',
      category_name: product.CategoryName ?? 'null',
      recurrent: kind === donationTypes.sponsorship,
      taxonomy: product.InsiderTexonomy?.split(',') ?? ['null'],
    }),
  );
  return inLanguage(sameName(pageName).recording);
}

/** Celebrates a donor who gives three times what a sponsorship costs. */
function useCelebration({ kind, amount }: Cause, monthlyAmount: number) {
  const isReached = kind === donationTypes.sponsorship && amount > 0 && monthlyAmount === 3 * amount;
  const [isShown, setShown] = useState(false);
  useEffect(() => setShown(isReached), [isReached]);
  const end = useCallback(() => setShown(false), []);
  return isShown && <Celebration onEnd={end} />;
}

interface PageProps {
  cause: Cause;
  params: AddToBasketParams;
}

function Page({ cause, params }: PageProps) {
  const donation = useDonation(cause);
  const pageName = useReports(cause);
  const { total, parts, gift, give, choices } = donation;
  const shown = blocksOf(cause.kind, params).filter(block => block !== 'addOns' || donation.addOns.length > 0);
  const celebration = useCelebration(cause, choices.monthlyAmount);
  const scroll = useRef<ScrollViewInstance>(null);
  const { goBack } = useNavigation();
  const shareButton = {
    icon: 'share',
    label: appStrings.componentsStrings.share,
    onPress: () => share(params.item ? `${params.item.ShareLink ?? ''}&seas=true` : ''),
  } as const;

  // The terms come into view together with the sheet.
  useEffect(() => {
    if (!choices.period) return;
    const soon = setTimeout(() => scroll.current?.scrollToEnd(), 50);
    return () => clearTimeout(soon);
  }, [choices.period]);

  return (
    <>
      <DonationPage
        header={
          <HeaderWithPhoto
            title={cause.title}
            image={cause.image}
            backgroundColor={cause.kind === donationTypes.sponsorship ? 'PrimaryLight' : 'White'}
            onBack={() => {
              sessionRecording.logEvent('backbutton', { pageName });
              goBack();
            }}
            buttons={params.hideGift ? [shareButton] : []}
          />
        }
        isSheetOpen={total > 0}
        scrollRef={scroll}
        sheet={
          <DonationTotal
            amount={total}
            withDetails={Boolean(gift.form)}
            initialHide={cause.kind !== donationTypes.privateProject}
            showMultipleOf={{ show: parts > 0, multipleOf: parts }}
            privateProject={cause.kind === donationTypes.privateProject}
            addProductToBasket={give}
          />
        }
      >
        <Box gap="xl" paddingTop={shown[0] === 'ring' ? undefined : 'm'}>
          {shown.map(block => {
            const Block = blocks[block];
            return (
              <Box key={block} paddingHorizontal={block === 'ring' ? undefined : 'l'}>
                <Block {...donation} />
              </Box>
            );
          })}
        </Box>
      </DonationPage>
      {celebration}
    </>
  );
}

/** The page on which a donor gives to any cause. */
export default function AddToBasket(params: AddToBasketParams) {
  const loaded = useAppSelector(({ project }) => project.projectItem);
  const cause = causeOf(params, loaded);
  return <Page key={identityOf(cause)} cause={cause} params={params} />;
}
