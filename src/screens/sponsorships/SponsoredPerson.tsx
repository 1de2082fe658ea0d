/*
 * Shows one sponsored person on a page with two tabs, details and reports. The screen owns the
 * chosen tab and the loaded details, and hands the person and the details to the one part that is
 * mounted.
 */
import { useState } from 'react';
import { Tabs } from '../../components/list/Tabs';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { fetchSponseredItemDetails } from '../../domain/commitments/sponsorships';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import type { sponsoredItem } from '../../services/records/commitments';
import { Box } from '../../theme/kit';
import { PersonDetails } from './PersonDetails';
import { PersonReports } from './PersonReports';

/**
 * The order here is the order of the tabs. `title` is a key of `legacyStrings`, looked up at each
 * render, and `as const` keeps the keys and ids literal so that the compiler can check them.
 */
const parts = [
  { id: 'details', title: 'sponsershipDetails', Part: PersonDetails },
  { id: 'reports', title: 'sponsershipReports', Part: PersonReports },
] as const;

/** Somebody whom the donor sponsors: who it is, what the charity reports, and what can be paid. */
export default function SponsoredPerson({ item }: { item: sponsoredItem }) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  // The type follows from `parts`, so a tab added there is accepted here as well.
  const [selected, setSelected] = useState<(typeof parts)[number]['id']>('details');
  // Loaded here and not inside a tab: changing tabs unmounts the old part, and what it had loaded
  // would go with it.
  const details = useLoaded(() => dispatch(fetchSponseredItemDetails(item)), { ages: true });
  useScreenVisit('Sponsorship details');
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={legacyStrings.sponsershipDetails} backgroundColor="White" />
      <Box backgroundColor="White">
        <Tabs
          tabs={parts.map(({ id, title }) => ({ id, title: legacyStrings[title] }))}
          selected={selected}
          onSelect={({ id }) => setSelected(id)}
        />
      </Box>
      {parts.map(({ id, Part }) => id === selected && <Part key={id} person={item} details={details} />)}
    </LightPage>
  );
}
