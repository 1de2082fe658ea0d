/*
 * Draws the details tab for one sponsored person as a scrolling column of cards with an action bar
 * below it. The identity card is drawn at once from the list's record and gains lines when the
 * loaded details arrive, while the cards of facts and parents wait behind a skeleton. Nothing here
 * fetches: the owner of the page loads the details and passes them down. The action bar stands
 * outside the scroll view, so it stays in reach however long the cards grow.
 */
import { ScrollView } from 'react-native';
import { Country } from '../../components/cause/Country';
import { BUTTON_HEIGHT, DonateButton } from '../../components/DonateButton';
import { IconTile } from '../../components/IconTile';
import { Card, CardLine } from '../../components/page/Card';
import { Skeleton } from '../../components/page/Skeleton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import type { Loaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { money } from '../../localization/money';
import { pick } from '../../localization/pick';
import type { sponsoredItem, sponsoredItemDetails } from '../../services/records/commitments';
import { Box, Text } from '../../theme/kit';
import { ActionBar } from './ActionBar';
import { countryOf, type Fact, factsOf, parentsOf } from './about';
import { Portrait } from './Portrait';

export interface PersonPartProps {
  person: sponsoredItem;
  /**
   * Still without `data` while it loads, so a reader outside `WhenLoaded` has to allow for that,
   * as `Identity` does.
   */
  details: Loaded<sponsoredItemDetails>;
}

/**
 * Takes half the width, so two tiles share a line of the wrapping card in `Known`. The inner
 * `flex={1}` keeps a long value beside its icon instead of pushing past the edge.
 */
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
function Identity({ person, details: { data } }: PersonPartProps) {
  const { navigate } = useNavigation();
  // Until the details arrive, the empty object leaves both names undefined, so the date line and
  // the button are left out and the rest of the card still stands.
  const { SponsorshipBeginDate: since, OrphanApplicationUrl: url } = data?.Sponsored ?? {};
  // Read from the list's record and not from the details, so it can show before anything has
  // loaded.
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
      <CardLine title={legacyStrings.sponsershipAmount} value={money(person.DefaultPrice)} />
      {since && <CardLine title={legacyStrings.bailDate} value={since} />}
      {left && <CardLine title={legacyStrings.bailRemaining} value={left} />}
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

/**
 * The widths double as React keys, so they have to differ from one another.
 */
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

/** A card stands only where something is known. */
function Known(details: sponsoredItemDetails) {
  // Both lists come without facts that lack a value, so their length alone decides about a card.
  // Details without `Sponsored` give two empty lists and no card at all. Titles serve as keys and
  // must be distinct within a list.
  const facts = factsOf(details);
  const parents = parentsOf(details);
  return (
    <>
      {facts.length > 0 && (
        <Card flexDirection="row" flexWrap="wrap">
          {facts.map(fact => (
            <FactTile key={fact.title} {...fact} />
          ))}
        </Card>
      )}
      {parents.length > 0 && (
        <Card>
          {parents.map(fact => (
            <CardLine key={fact.title} {...fact} />
          ))}
        </Card>
      )}
    </>
  );
}

/** Who somebody is, how the sponsorship runs, and what can be paid for them. */
export const PersonDetails = (props: PersonPartProps) => (
  <>
    <ScrollView>
      <Box padding="l" gap="m">
        <Identity {...props} />
        <WhenLoaded page={props.details} waiting={<DetailsSkeleton />} failure={{ isPart: true }}>
          {details => <Known {...details} />}
        </WhenLoaded>
      </Box>
    </ScrollView>
    <ActionBar persons={[props.person]} />
  </>
);
