/*
 * Lets the donor choose the account that a gift is made of. The accounts are loaded through the
 * store's dispatch, and `WhenLoaded` shows placeholders until they can be drawn as a grid of
 * cards. A press moves on to the donation page with the chosen account added to what the earlier
 * steps gathered in `road`.
 */
import { ScrollView } from 'react-native';
import { EmptyResults } from '../../components/list/EmptyResults';
import { Header } from '../../components/page/Header';
import { Heading } from '../../components/page/Heading';
import { LightPage } from '../../components/page/LightPage';
import { Skeleton } from '../../components/page/Skeleton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { Touch } from '../../components/Touch';
import { loadGiftAccounts } from '../../domain/giving/gifts';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { AccountCard } from './AccountCard';
import type { Road } from './road';
import { useGiftShare } from './useGiftShare';

/**
 * The back handler and the visit record share this name, so both speak of the same page.
 */
const PAGE = 'Gift Category';

/**
 * Two columns of 48% leave 4% between them, which `space-between` turns into the gutter. Cards and
 * placeholders share it.
 */
const half = { width: '48%' } as const;

/**
 * Depends on no props, so it is built once. Its height of 148 is that of `AccountCard`, which
 * keeps the grid from jumping when the accounts arrive.
 */
const waiting = (
  <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" style={{ rowGap: 16 }}>
    {[1, 2, 3, 4].map(place => (
      <Skeleton key={place} height={148} radius={16} style={half} />
    ))}
  </Box>
);

/** What the gift shall be made of. */
export default function Categories(road: Road) {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const back = useBack(PAGE);
  const share = useGiftShare();
  const accounts = useLoaded(() => dispatch(loadGiftAccounts()));
  const texts = appStrings.giftStrings;
  useScreenVisit(PAGE);
  // `flexGrow` lets short content fill the scroll area. On a press `item` is spread after `road`,
  // so the new choice wins over an `item` already in there.
  return (
    <LightPage>
      <Header onBack={back} title={texts.sendAGift} buttons={[share]} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ flexGrow: 1, padding: 24, gap: 24 }}>
        <Box gap="s">
          <Heading>{texts.donationCategories}</Heading>
          <Text variant="bodyRegular" color="Muted">
            {texts.chooseOneCategoryAndDonateGift}
          </Text>
        </Box>
        <WhenLoaded page={accounts} waiting={waiting}>
          {found =>
            found.length === 0 ? (
              <EmptyResults />
            ) : (
              <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" style={{ rowGap: 16 }}>
                {found.map(account => (
                  <Touch
                    key={account.Id}
                    label={account.Name}
                    onPress={() => navigate('SendGiftDonation', { ...road, item: account })}
                    style={half}
                  >
                    <AccountCard {...account} />
                  </Touch>
                ))}
              </Box>
            )
          }
        </WhenLoaded>
      </ScrollView>
    </LightPage>
  );
}
