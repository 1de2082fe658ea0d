/*
 * Shows the donor's reports under two tabs, one for sponsorships and one for projects. Each kind
 * has a paged list of its own, and both belong to the screen and not to the tab, so switching only
 * chooses which of them is drawn. A pressed row opens the report's path in the web view.
 */
import { useState } from 'react';
import { IconTile } from '../../components/IconTile';
import { CardRow, CardRowSkeletons } from '../../components/list/CardRow';
import { ListPage } from '../../components/list/ListPage';
import { Tabs } from '../../components/list/Tabs';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { PictureMessage } from '../../components/page/PictureMessage';
import { getReports } from '../../domain/account/profile';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { usePages } from '../../hooks/usePages';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { DonorReport } from '../../services/records/profile';
import { Box, Text } from '../../theme/kit';

const NAME = 'My Reports';
/**
 * Goes to usePages but not to getReports, so changing it here doesn't by itself change how many
 * reports a request asks for.
 */
const PAGE_SIZE = 50;

/**
 * The title is a key of donorPages, but none is a key of ProfileStrings: a new text has to go into
 * the right one. The order here is that of the tabs.
 */
const kinds = [
  { id: 'sponsorships', title: 'sponsorshipReports', none: 'noSponsershipReports' },
  { id: 'projects', title: 'projectReports', none: 'noProjectsReport' },
] as const;

/**
 * Follows the table above. A third kind would also need its own list in Reports, and useReports
 * would have to tell it apart, since it asks only whether the kind is projects.
 */
type Kind = (typeof kinds)[number]['id'];

function useReports(kind: Kind) {
  const dispatch = useAppDispatch();
  // The page number is raised by one on its way out: page 0 is requested as 1, page 1 as 2.
  return usePages(page => dispatch(getReports(kind === 'projects', page + 1)), { pageSize: PAGE_SIZE });
}

/** What became of the donor's sponsorships and projects, as the charity has written it down. */
export default function Reports() {
  const goBack = useBack(NAME);
  const { navigate } = useNavigation();
  const [selected, setSelected] = useState<Kind>('sponsorships');
  // Both hooks run on every render, whichever tab is chosen, because React needs the same hooks in
  // the same order each time. ListPage is keyed by the tab, so it mounts afresh on a switch and
  // one list's scroll position isn't carried over to the other.
  const lists = { sponsorships: useReports('sponsorships'), projects: useReports('projects') };
  useScreenVisits(NAME);

  // The fallback is there for the type checker, as find may return undefined; each id in the state
  // comes from this same table.
  const { none } = kinds.find(({ id }) => id === selected) ?? kinds[0];
  // Takes the name by the same pick as the row does, so the page's title matches the text that was
  // pressed.
  const open = (report: DonorReport) => navigate('WebView', { url: report.ReportPath, title: pick(report, 'Name') });
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={legacyStrings.report} backgroundColor="White" />
      <Box backgroundColor="White">
        <Tabs
          tabs={kinds.map(({ id, title }) => ({ id, title: appStrings.donorPages[title] }))}
          selected={selected}
          onSelect={({ id }) => setSelected(id)}
        />
      </Box>
      <ListPage
        key={selected}
        list={lists[selected]}
        skeleton={<CardRowSkeletons height={64} />}
        empty={<PictureMessage drawing="emptyList" title={appStrings.ProfileStrings[none]} />}
        renderRow={report => <ReportRow report={report} onPress={() => open(report)} />}
      />
    </LightPage>
  );
}

const ReportRow = ({ report, onPress }: { report: DonorReport; onPress(): void }) => (
  <CardRow onPress={onPress} marginHorizontal="l" marginTop="xs">
    <IconTile icon="document" size={40} />
    <Text variant="bodyMeduim" numberOfLines={2} flex={1}>
      {pick(report, 'Name')}
    </Text>
    <Text variant="bodyMeduim" color="Secondary">
      {report.Year}
    </Text>
  </CardRow>
);
