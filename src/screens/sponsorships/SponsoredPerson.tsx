import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { Country } from '../../components/cause/Country';
import { BUTTON_HEIGHT, DonateButton } from '../../components/DonateButton';
import { IconTile } from '../../components/IconTile';
import { CardRow, CardRowSkeletons } from '../../components/list/CardRow';
import { Tabs } from '../../components/list/Tabs';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Skeleton } from '../../components/page/Skeleton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { fetchSponseredItemDetails } from '../../domain/commitments/sponsorships';
import { useAppDispatch } from '../../hooks/store';
import { type Loaded, useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenReturn } from '../../hooks/useScreenFocus';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { money } from '../../localization/money';
import { pick } from '../../localization/pick';
import { appStrings, legacyStrings } from '../../localization/strings';
import type { sponsoredItem, sponsoredItemDetails } from '../../services/records/commitments';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { ActionBar } from './ActionBar';
import { countryOf, type Fact, factsOf, parentsOf, reportsOf } from './about';
import { Portrait } from './Portrait';

interface PartProps {
  person: sponsoredItem;
  details: Loaded<sponsoredItemDetails>;
}

const Card = ({ children }: { children: ReactNode }) => (
  <Box backgroundColor="White" borderRadius="card" padding="m" style={{ boxShadow: shadows.card }}>
    {children}
  </Box>
);

const Line = ({ title, value }: Fact) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" minHeight={40}>
    <Text variant="bodyRegular" color="Muted" flexShrink={1}>
      {title}
    </Text>
    <Text variant="bodyMeduim">{value}</Text>
  </Box>
);

const FactTile = ({ icon, title, value }: Fact) => (
  <Box flexDirection="row" alignItems="center" gap="s" width="50%" paddingVertical="s">
    {icon && <IconTile icon={icon} size={36} />}
    <Box flex={1}>
      <Text variant="Caption_1_Regular" color="Muted">
        {title}
      </Text>
      <Text variant="bodyMeduim">{value}</Text>
    </Box>
  </Box>
);

/** Who it is, and what the sponsorship is like: the list knows most of it. */
function Identity({ person, details: { data } }: PartProps) {
  const { navigate } = useNavigation();
  const { SponsorshipBeginDate: since, OrphanApplicationUrl: url } = data?.Sponsored ?? {};
  const left = pick(person, 'SoponsorshipEndTime');
  const title = legacyStrings.sponseredApplication;
  return (
    <Card>
      <Box alignItems="center" gap="s" marginBottom="m">
        <Portrait image={person.Image} size={108} />
        <Text variant="title_1_SemiBold" textAlign="center" accessibilityRole="header">
          {pick(person, 'TypeName')}
        </Text>
        <Country {...countryOf(person)} />
      </Box>
      <Line title={legacyStrings.sponsershipAmount} value={money(person.DefaultPrice)} />
      {since && <Line title={legacyStrings.bailDate} value={since} />}
      {left && <Line title={legacyStrings.bailRemaining} value={left} />}
      {url && (
        <DonateButton
          withBorder
          dimension={{ height: BUTTON_HEIGHT }}
          text={{ title }}
          onPress={() => navigate('WebView', { url, title })}
          style={{ marginTop: 12 }}
        />
      )}
    </Card>
  );
}

const DetailsSkeleton = () => (
  <Card>
    <Box gap="m">
      {[90, 130, 110, 80].map(width => (
        <Box key={width} flexDirection="row" alignItems="center" gap="s">
          <Skeleton width={36} height={36} radius={9} />
          <Skeleton width={width} height={16} />
        </Box>
      ))}
    </Box>
  </Card>
);

const Details = (props: PartProps) => (
  <>
    <ScrollView>
      <Box padding="l" gap="m">
        <Identity {...props} />
        <WhenLoaded page={props.details} waiting={<DetailsSkeleton />}>
          {details => (
            <>
              <Card>
                <Box flexDirection="row" flexWrap="wrap">
                  {factsOf(details).map(fact => (
                    <FactTile key={fact.title} {...fact} />
                  ))}
                </Box>
              </Card>
              <Card>
                {parentsOf(details).map(fact => (
                  <Line key={fact.title} {...fact} />
                ))}
              </Card>
            </>
          )}
        </WhenLoaded>
      </Box>
    </ScrollView>
    <ActionBar persons={[props.person]} />
  </>
);

/** What has become of the person, year by year. */
function Reports({ details }: PartProps) {
  const { navigate } = useNavigation();
  return (
    <WhenLoaded page={details} waiting={<CardRowSkeletons height={66} />}>
      {data =>
        reportsOf(data).length === 0 ? (
          <PictureMessage drawing="emptyList" title={appStrings.ProfileStrings.noSponsershipReports} />
        ) : (
          <ScrollView>
            <Box paddingHorizontal="l" paddingVertical="m" gap="xs">
              {reportsOf(data).map(({ ReportYear, OrphanReportUrl: url }) => {
                const title = `${legacyStrings.report} ${ReportYear}`;
                return (
                  <CardRow key={url} onPress={() => navigate('WebView', { url, title })}>
                    <IconTile icon="document" size={40} />
                    <Text variant="bodyMeduim" flex={1}>
                      {title}
                    </Text>
                  </CardRow>
                );
              })}
            </Box>
          </ScrollView>
        )
      }
    </WhenLoaded>
  );
}

const parts = [
  { id: 'details', title: 'sponsershipDetails', Part: Details },
  { id: 'reports', title: 'sponsershipReports', Part: Reports },
] as const;

/** Somebody whom the donor sponsors: who it is, what the charity reports, and what can be paid. */
export default function SponsoredPerson({ item }: { item: sponsoredItem }) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const [selected, setSelected] = useState<(typeof parts)[number]['id']>('details');
  const details = useLoaded(String(item.ItemId), () => dispatch(fetchSponseredItemDetails(item)));
  useScreenReturn(details.again);
  useScreenVisit('Sponsorship details');
  return (
    <Box flex={1} backgroundColor="Background">
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header onBack={goBack} title={legacyStrings.sponsershipDetails} backgroundColor="White" />
      <Box backgroundColor="White">
        <Tabs
          tabs={parts.map(({ id, title }) => ({ id, title: legacyStrings[title] }))}
          selected={selected}
          onSelect={({ id }) => setSelected(id)}
        />
      </Box>
      {parts.map(({ id, Part }) => id === selected && <Part key={id} person={item} details={details} />)}
    </Box>
  );
}
