import { Fragment, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { DonateBar } from '../../components/cause/DonateBar';
import { PaymentChoice } from '../../components/cause/PaymentChoice';
import { PersonPicture } from '../../components/cause/PersonPicture';
import { DetailPage } from '../../components/page/DetailPage';
import { useBasketButton } from '../../components/page/useBasketButton';
import { useShareButton } from '../../components/share/useShare';
import { usePageMenu } from '../../components/sheet/Menu';
import { useSheet } from '../../components/sheet/Sheet';
import { getMenuDetailsList } from '../../domain/common/kindMenu';
import { donationTypes } from '../../domain/common/kinds';
import { useNavigation } from '../../hooks/useNavigation';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import { motivatorOf, pictureOf, screenAfterDrag, sectionsOf } from './cause';
import { type CauseOnPage, drawn } from './sections';
import { useCauseVisit } from './useCauseVisit';

interface LoadedCauseProps extends CauseOnPage {
  isCreateMirelCampaign?: boolean;
  isEmbedded: boolean;
}

/** Which screenful is read, told anew whenever the donor lets go of the page. */
function useReadScreen() {
  const [screen, setScreen] = useState(1);
  const onScrollEndDrag = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    const scrolled = {
      offset: contentOffset.y,
      visibleHeight: layoutMeasurement.height,
      contentHeight: contentSize.height,
    };
    setScreen(current => screenAfterDrag(current, scrolled));
  };
  return { screen, onScrollEndDrag };
}

/** Asks how a large private project shall be paid, and goes on accordingly. */
function PrivateProjectPayment({ cause, ...sheet }: { cause: CauseOnPage; isOpen: boolean; onClose: () => void }) {
  const { navigate } = useNavigation();
  const { item: listingItem, record: itemDetails, kind } = cause;
  return (
    <PaymentChoice
      {...sheet}
      onPayInFull={() =>
        navigate('AddToBasket', {
          DonationType: kind,
          listingItem,
          itemDetails,
          MotivatorID: motivatorOf(listingItem),
        })
      }
      onPayByInstalments={() => navigate('Installement', { listingItem, project: itemDetails })}
    />
  );
}

/** A drawing in place of the photograph of a sponsored person. */
const Portrait = ({ record, item }: CauseOnPage) => {
  const { person, background } = pictureOf(record, item.GenderShortForm);
  return (
    <Box flex={1} backgroundColor={background} alignItems="center" justifyContent="flex-end" paddingBottom="l">
      <PersonPicture name={person} size={210} />
    </Box>
  );
};

/** What a cause is, where, for whom, how far it has come; and the way to give. */
export function LoadedCause({ isCreateMirelCampaign = false, isEmbedded, ...cause }: LoadedCauseProps) {
  const { record, kind, item } = cause;
  const { goBack, navigate } = useNavigation();
  const { screen, onScrollEndDrag } = useReadScreen();
  const pageName = useCauseVisit(kind, screen);
  const { button, menu } = usePageMenu(getMenuDetailsList(kind, { navigate }, pageName, record), pageName);
  const buttons = [useShareButton({ item: record }), useBasketButton(pageName), button];
  const payment = useSheet();
  const isPerson = kind === donationTypes.sponsorship;

  function leave() {
    sessionRecording.logEvent('backbutton', { pageName });
    goBack();
  }
  return (
    <DetailPage
      head="cause"
      picture={isPerson ? undefined : record.ImageGallery?.[0]}
      drawing={isPerson && <Portrait {...cause} />}
      onBack={isEmbedded ? undefined : leave}
      buttons={buttons}
      onScrollEndDrag={onScrollEndDrag}
      foot={
        <DonateBar
          kind={kind}
          record={record}
          listingItem={item}
          MotivatorID={motivatorOf(item)}
          isCreateMirelCampaign={isCreateMirelCampaign}
          onChoosePayment={payment.open}
        />
      }
      sheets={
        <>
          {!isEmbedded && menu}
          {kind === donationTypes.privateProject && <PrivateProjectPayment cause={cause} {...payment.props} />}
        </>
      }
    >
      {sectionsOf(record, kind).map(section => (
        <Fragment key={section}>{drawn[section](cause)}</Fragment>
      ))}
    </DetailPage>
  );
}
