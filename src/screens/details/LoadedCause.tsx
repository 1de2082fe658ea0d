import { Image } from 'expo-image';
import { Fragment, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { DonateBar } from '../../components/cause/DonateBar';
import { PaymentChoice } from '../../components/cause/PaymentChoice';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { headerShapes } from '../../components/page/scrollHeader';
import { useScrollOffset } from '../../components/page/useScroll';
import { useBottomModal } from '../../components/sheet/BottomModal';
import { MenuInsideModal } from '../../components/sheet/MenuInsideModal';
import { donationTypes, getMenuDetailsList } from '../../domain/common/kinds';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { CauseBar, CausePicture } from './CauseHeader';
import { motivatorOf, screenAfterDrag, sectionsOf } from './cause';
import { type CauseOnPage, drawn } from './sections';
import { useCauseVisit } from './useCauseVisit';

interface LoadedCauseProps extends CauseOnPage {
  isCreateMirelCampaign: boolean;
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
function PrivateProjectPayment({ cause, sheet }: { cause: CauseOnPage; sheet: ReturnType<typeof useBottomModal> }) {
  const { navigate } = useNavigation();
  const { item: listingItem, record: itemDetails, kind } = cause;
  return (
    <PaymentChoice
      modalProps={sheet.modalProps}
      dismiss={sheet.dismiss}
      onPayInFull={() =>
        navigate('AddToBasket', {
          DonationType: kind,
          listingItem,
          itemDetails,
          MotivatorID: motivatorOf(listingItem),
        })
      }
      onPayByInstalments={() => navigate('Installement', { listingItem })}
    />
  );
}

/** What a cause is, where, for whom, how far it has come; and the way to give. */
export function LoadedCause({ isCreateMirelCampaign, isEmbedded, ...cause }: LoadedCauseProps) {
  const { record, kind, item } = cause;
  const { navigate } = useNavigation();
  const { screen, onScrollEndDrag } = useReadScreen();
  const pageName = useCauseVisit(kind, screen);
  const { y, onScroll } = useScrollOffset();
  const menu = useBottomModal();
  const payment = useBottomModal();
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      {!isEmbedded && <CausePicture cause={cause} y={y} />}
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={onScroll}
        onScrollEndDrag={onScrollEndDrag}
      >
        {isEmbedded ? (
          <Image source={record.ImageGallery?.[0]} contentFit="cover" style={{ height: 250 }} />
        ) : (
          <Box pointerEvents="none" style={{ height: headerShapes.cause.height - CORNER }} />
        )}
        <Box backgroundColor="White" gap="l" style={isEmbedded ? panel : [panel, rounded]}>
          {sectionsOf(record, kind).map(section => (
            <Fragment key={section}>{drawn[section](cause)}</Fragment>
          ))}
        </Box>
      </Animated.ScrollView>
      {!isEmbedded && <CauseBar cause={cause} y={y} pageName={pageName} onOpenMenu={menu.show} />}
      <DonateBar
        kind={kind}
        record={record}
        listingItem={item}
        MotivatorID={motivatorOf(item)}
        isCreateMirelCampaign={isCreateMirelCampaign}
        onChoosePayment={payment.show}
      />
      {!isEmbedded && (
        <MenuInsideModal
          modalProps={menu.modalProps}
          dismiss={menu.dismiss}
          menuDetailsList={getMenuDetailsList(kind, { navigate }, pageName)}
          uxCamTrackingParams={{ pageName, itemName: appStrings.componentsStrings.goToHomePage }}
          showGoHomeButton
        />
      )}
      {kind === donationTypes.privateProject && <PrivateProjectPayment cause={cause} sheet={payment} />}
    </Box>
  );
}

const CORNER = 24;
const rounded = { borderTopStartRadius: CORNER, borderTopEndRadius: CORNER };
// The last block scrolls clear of the donate bar.
const panel = { paddingTop: CORNER, paddingBottom: 180 };
