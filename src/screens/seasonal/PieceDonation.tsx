/*
 * Lets a donor choose one piece from a loaded list, then a count and add-ons, and keeps those
 * choices in one donation state. The offer found for the item decides which list is loaded, where
 * back leads and what is reported. The picker hands its choice to take, which writes it into the
 * donation. Count and add-ons show only once the chosen piece is a counted one.
 */
import { SelectField } from '../../components/form/SelectField';
import { AddOnsBlock } from '../../components/giving/AddOnsBlock';
import { CountBlock } from '../../components/giving/CountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { Introduction } from '../../components/giving/Introduction';
import { useDonation } from '../../components/giving/useDonation';
import { EmptyResults } from '../../components/list/EmptyResults';
import { Divider } from '../../components/page/Divider';
import { Skeleton } from '../../components/page/Skeleton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useGoneToPay } from '../../hooks/useGoneToPay';
import { useLoaded } from '../../hooks/useLoaded';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { trackScreen } from '../../platform/reports';
import type { DonationIcon } from '../../services/records/catalogue';
import { offerOf, type Piece, pieceDonation, piecesWith } from './pieces';

interface PieceFieldProps {
  pieces: readonly Piece[];
  value: Piece | undefined;
  onChange: (piece: Piece) => void;
}

/**
 * With nothing to choose from, the empty notice takes the place of a picker that would open on no
 * choices.
 */
const PieceField = ({ pieces, ...field }: PieceFieldProps) =>
  pieces.length > 0 ? (
    <SelectField
      {...field}
      label={appStrings.addToBasket.selectCountry}
      choices={pieces}
      nameOf={({ text }) => text}
      find={text => piecesWith(text, pieces)}
    />
  ) : (
    <EmptyResults isPart />
  );

/** Donors choose what they give a piece of, such as a sacrifice in one country, and how many. */
export default function PieceDonation({ item }: { item: DonationIcon }) {
  const dispatch = useAppDispatch();
  const offer = offerOf(item);
  const donation = useDonation(pieceDonation(item));
  const pieces = useLoaded(() => dispatch(offer.load(item)));
  const { choices, choose } = donation;
  const title = pick(item, 'CategoryName');
  const back = useBack(offer.page);
  // Before a choice the piece is undefined here, so visit has to cope with none.
  useScreenVisits(offer.visit(item, choices.piece));
  useGoneToPay(() => {
    if (offer.countsAnew) choose({ count: 1 });
  });

  function take(piece: Piece) {
    // Compares by identity: choosing the same object again keeps the count and sends no second
    // report.
    if (piece === choices.piece) return;
    // A count belongs to the piece it was made for, so going from 5 of one piece to another starts
    // at 1 again.
    choose({ piece, count: 1 });
    // Takes the new piece itself, because choices was read in this render and still names the one
    // before. The result may be empty, hence the check before reporting.
    const names = offer.visit(item, piece);
    if (names && offer.reportsChoices) trackScreen(names);
  }
  return (
    <DonationPage
      donation={donation}
      picture={item.BackgroundImage}
      title={title}
      onBack={back}
      showsEndAfter={choices.piece}
      furthest={200}
    >
      <Introduction title={title} text={item.Description} />
      <WhenLoaded page={pieces} failure={{ isPart: true }} waiting={<Skeleton height={56} radius={16} />}>
        {found => <PieceField pieces={found} value={choices.piece} onChange={take} />}
      </WhenLoaded>
      {choices.piece?.isCounted && (
        <>
          <CountBlock {...donation} hidesTitle />
          {donation.addOns.length > 0 && <Divider />}
          <AddOnsBlock {...donation} title={item.Title} />
        </>
      )}
    </DonationPage>
  );
}
