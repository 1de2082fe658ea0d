/*
 * Loads what the donor has given and could still give, and lays it out as blocks in one scrolling
 * page. ThankYou turns the answer of loadThanks into blocks and hands them to Content, which
 * decides what is drawn; until then WhenLoaded has the skeleton to show. A visit number runs
 * beside the data, so that the suggestions can start again without the rest being rebuilt.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { Header } from '../../components/page/Header';
import { Heading } from '../../components/page/Heading';
import { LightPage } from '../../components/page/LightPage';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { SideScroll } from '../../components/SideScroll';
import { WayCard } from '../../components/WayCard';
import { loadThanks } from '../../domain/giving/suggestions';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { DonationIcon } from '../../services/records/catalogue';
import { Box } from '../../theme/kit';
import { Account, Message } from './thanks/Accounts';
import { GivenProject, MoreCauses } from './thanks/Causes';
import { Suggestion } from './thanks/Suggestion';
import { ThanksSkeleton } from './thanks/ThanksSkeleton';
import { type Blocks, blocksOf, deeds, reportOffers } from './thanks/thanks';

interface ThankYouProps {
  /** Inside another page, which has its own way back. */
  hideheader?: boolean;
  item?: DonationIcon;
}

/** Thanks the donor for what they have given, and shows what more could be done. */
export default function ThankYou({ hideheader = false }: ThankYouProps) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  // Counts the times the screen came into focus. It reaches the suggestions as part of their key.
  const [visit, setVisit] = useState(0);
  useScreenVisit('Recommandation');
  const thanks = useLoaded(
    async () => {
      const info = await dispatch(loadThanks());
      // Without an answer there are no blocks, and nothing is reported as offered.
      const blocks = info && blocksOf(info);
      // Reported in the loader and not while drawing, so that a new render, such as the one after
      // setVisit, doesn't count the same offers again.
      if (blocks) reportOffers(blocks);
      return blocks;
    },
    { ages: true },
  );
  // A suggestion with AccountTypeId 12 goes from key '1,12' to '2,12'. React then mounts it anew,
  // and whatever state it held is gone.
  useScreenFocus(() => setVisit(visit + 1));
  return (
    <LightPage>
      {!hideheader && <Header onBack={goBack} />}
      <WhenLoaded page={thanks} waiting={<ThanksSkeleton />}>
        {blocks => <Content visit={visit} {...blocks} />}
      </WhenLoaded>
    </LightPage>
  );
}

/**
 * Only the heading is padded here. The children bring their own padding, which lets a Row scroll
 * right up to the edges of the screen.
 */
const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box gap="m">
    <Heading paddingHorizontal="l">{title.trim()}</Heading>
    {children}
  </Box>
);

/**
 * The padding belongs to the scrolled content: the first card starts 24 in, yet cards pass under
 * the edge without being cut short.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <SideScroll contentContainerStyle={{ paddingHorizontal: 24, gap: 12 }}>{children}</SideScroll>
);

interface ContentProps extends Blocks {
  /** With each visit the suggestions begin anew: what the donor has added stays in the basket. */
  visit: number;
}

/**
 * The blocks below the suggestions are left out, heading and all, when there is nothing for them.
 * The speaker is used twice: for the message, and beside the further causes.
 */
function Content({ visit, suggestions, hasCalendar, speaker, moreCauses, accounts, givenProjects }: ContentProps) {
  const { navigate } = useNavigation();
  const texts = appStrings.Recommendation;
  function openCalendar() {
    deeds.calendar();
    navigate('CalendarSubscribe');
  }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: 16, paddingBottom: 60, gap: 32 }}
    >
      <Part title={texts.RecommendforYou}>
        <Row>
          {suggestions.map(account => (
            <Suggestion key={[visit, account.AccountTypeId].join()} account={account} />
          ))}
        </Row>
      </Part>
      {hasCalendar && (
        <Box paddingHorizontal="l">
          <WayCard
            icon="calendar"
            title={texts.DonationplanningCalendar}
            text={texts.DonationplanningCalendarDesc}
            onPress={openCalendar}
          />
        </Box>
      )}
      {speaker && <Message account={speaker} />}
      {moreCauses.length > 0 && (
        <Part title={texts.donationsMayLike}>
          <MoreCauses causes={moreCauses} speaker={speaker} />
        </Part>
      )}
      {accounts.length > 0 && (
        <Part title={texts.ThanksForsupport}>
          <Row>
            {accounts.map(account => (
              <Account key={account.AppearAs} account={account} />
            ))}
          </Row>
        </Part>
      )}
      {givenProjects.length > 0 && (
        <Part title={texts.ProjectsDonatedTo}>
          <Row>
            {givenProjects.map(project => (
              <GivenProject key={project.ItemId} project={project} />
            ))}
          </Row>
        </Part>
      )}
    </ScrollView>
  );
}
