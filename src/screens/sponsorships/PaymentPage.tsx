/*
 * The common frame of the sponsorship payments. It makes a donation from the kind, the persons and
 * the first choices, and hands that to the caller's body, which draws the controls. A change made
 * there through choose comes back as new choices, from which the lines beside the total and the
 * share of each person are worked out. A share of 0 is not shown.
 */
import type { ReactNode } from 'react';
import { DonationPage } from '../../components/giving/DonationPage';
import { useDonation } from '../../components/giving/useDonation';
import { Money } from '../../components/Money';
import { Header } from '../../components/page/Header';
import { Heading } from '../../components/page/Heading';
import {
  type Persons,
  type SponsorshipChoices,
  type SponsorshipPaymentKind,
  shareOf,
} from '../../domain/commitments/sponsorshipPayments';
import { sponsorshipDonation } from '../../domain/commitments/sponsorships';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { sponsoredItem } from '../../services/records/commitments';
import { sponsorshipKey } from '../../store/slices/commitments';
import { Box, Text } from '../../theme/kit';
import { Portrait } from './Portrait';

type Kind = SponsorshipPaymentKind;

interface Body<Choices> {
  choices: Choices;
  /**
   * Takes just the fields that change.
   */
  choose(changes: Partial<Choices>): void;
}

/**
 * Each ties kind, initial, details and children to the same shape of choices: with "gift" they all
 * deal in an amount, with "needs" in a list of needs.
 */
interface PaymentPageProps<Each extends Kind> {
  /** The name under which it is reported. */
  name: string;
  kind: Each;
  /**
   * Each person should appear once, since sponsorshipKey serves as the key of their row.
   */
  persons: Persons;
  /**
   * Must be complete, because body and details read it on the first drawing, before the donor has
   * chosen anything.
   */
  initial: SponsorshipChoices[Each];
  title: string;
  /** What the donor is asked to choose. */
  question: string;
  /** Further lines beside the total. */
  details?(choices: SponsorshipChoices[Each]): { title: string; detail: string }[];
  /**
   * A function and not ready elements, so that the controls are drawn from the current choices.
   */
  children(body: Body<SponsorshipChoices[Each]>): ReactNode;
}

/** Somebody who is paid for, and how much of it is theirs. */
const Recipient = ({ person, share }: { person: sponsoredItem; share: number }) => (
  <Box flexDirection="row" alignItems="center" gap="xs" minHeight={56}>
    <Portrait image={person.Image} size={40} />
    <Text variant="bodyMeduim" numberOfLines={1} flex={1}>
      {pick(person, 'TypeName')}
    </Text>
    {share > 0 && <Money amount={share} variant="bodyMeduim" small="Caption_1_Regular" />}
  </Box>
);

/** Pays for persons whom the donor sponsors already: a choice, whom it reaches, and the total. */
export function PaymentPage<Each extends Kind>(page: PaymentPageProps<Each>) {
  const { name, kind, persons, initial, title, question, details, children } = page;
  const { goBack } = useNavigation();
  // The one source of choices on the page: the body, the details and the shares read from it, and
  // the page keeps no copy.
  const donation = useDonation(sponsorshipDonation(kind, persons, initial));
  useScreenVisit(name);
  return (
    <DonationPage
      donation={donation}
      header={<Header onBack={goBack} title={title} />}
      total={{ caption: legacyStrings.totalAmount, details: details?.(donation.choices) }}
    >
      <Box gap="m">
        <Heading>{question}</Heading>
        {children(donation)}
      </Box>
      <Box gap="ss">
        <Text variant="title_3_Meduim">{appStrings.sponsorships.goesTo}</Text>
        {persons.map(person => (
          <Recipient key={sponsorshipKey(person)} person={person} share={shareOf(kind, person, donation.choices)} />
        ))}
      </Box>
    </DonationPage>
  );
}
