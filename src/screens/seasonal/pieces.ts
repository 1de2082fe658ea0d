import { loadCampaignCauses } from '../../domain/catalogue/campaigns';
import { fetchAdhaSeasonalCountries, fetchEftarCountries } from '../../domain/catalogue/lookUps';
import { unitPriceOf } from '../../domain/common/item';
import type { DonationTable } from '../../domain/giving/donation';
import { basketLine, type Line, type LineChanges, lineTotal } from '../../domain/giving/giving';
import { AddAdahyToBasket, AddProductToBasketAction } from '../../domain/giving/inserts';
import { giveLines, type Press } from '../../domain/giving/press/insertLine';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { type ScreenNames, sameName } from '../../platform/reports';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { CampaignAccount, DonationIcon, DonationItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import type { SeasonalCountry } from '../../services/records/search';
import { act, type Run } from '../../store/run';
import type { Thunk } from '../../store/store';

const { generalProject } = projectTypesPaidThroughID;

/** What a donor gives any number of: meals for those who fast in one country, say. */
export interface Piece {
  /** As the list shows it, with its price. */
  text: string;
  /** Names that a donor may look for besides. */
  names: readonly (string | undefined)[];
  /** In QAR; the donor is shown what is posted. */
  price: number;
  /** Of a piece that can't be counted, the donor gives one, and nothing beside it. */
  isCounted: boolean;
  line: Pick<LineChanges, 'ItemId' | 'AccountTypeId' | 'CountryId' | 'CampaignId'>;
}

interface Chosen {
  piece: Piece;
  count: number;
}

/** One kind of page on which donors give by the piece. */
interface Offer {
  load(tile: DonationIcon): Thunk<Promise<Piece[] | undefined>>;
  /** The package of small donations beside it. */
  addOnsOf(tile: DonationIcon): Id | undefined;
  /** Any other offer is an ordinary basket line. */
  give?(chosen: Chosen, press: Press): Thunk<Promise<unknown>>;
  /** The count is 1 again once the donor has gone on to pay. */
  countsAnew?: boolean;
  /** Under which names a visit is reported, if it is. */
  visit(tile: DonationIcon, piece?: Piece): ScreenNames | undefined;
  /** Each choice is reported as a visit, too. */
  reportsChoices?: boolean;
  /** Under which name the donor leaves by the back button. */
  page: string;
}

const seasonalPiece = (row: SeasonalCountry & { value: string | number }): Piece => ({
  text: String(row.value),
  names: [row.CountryName, row.CountryNameEn],
  price: row.ApprovedCostPerPiece ?? 0,
  isCounted: row.CountryId !== 0,
  line: {
    ItemId: row.ProjectSeasonalAccountTypeId,
    AccountTypeId: row.ProjectSeasonalAccountTypeId,
    CountryId: row.CountryId,
  },
});

const accountPiece =
  ({ ItemId: CampaignId }: DonationIcon) =>
  ({ AppearAs, Amount, AccountTypeId, CountryId }: CampaignAccount): Piece => ({
    text: AppearAs,
    names: [],
    price: Amount,
    isCounted: true,
    line: { ItemId: AccountTypeId, AccountTypeId, CountryId, CampaignId },
  });

function causePiece(cause: DonationItem): Piece {
  const price = unitPriceOf(cause) ?? 0;
  return {
    text: [pick(cause, 'ContryName'), pick(cause, 'Title'), `${price} ${appStrings.CartStrings.qar}`].join('  -  '),
    names: [cause.ContryNameAr, cause.ContryNameEn, cause.TitleAr, cause.TitleEn],
    price,
    isCounted: cause.CountryId !== 0,
    line: { ItemId: cause.ItemId ?? 0, AccountTypeId: cause.AccountTypeId, CountryId: cause.CountryId },
  };
}

const isGivenByPiece = ({ DefaultAmount = 0, PaidThroughId }: DonationItem) =>
  DefaultAmount > 0 && Number(PaidThroughId) === generalProject;

const iftarVisits: Partial<Record<number, ScreenNames>> = {
  1: { ...sameName('Seasonal_BasketEftar'), analytics: 'Seasonal-BasketEftar' },
  2: { ...sameName('Seasonal_Eftar'), analytics: 'Seasonal-Eftar' },
};

const sacrifice: Offer = {
  load: act(async ({ dispatch }) => (await dispatch(fetchAdhaSeasonalCountries(1)))?.map(seasonalPiece)),
  addOnsOf: ({ IsNew }) => IsNew,
  give: ({ piece: { price, line }, count }, press) =>
    AddAdahyToBasket(price, line.AccountTypeId ?? 0, count, line.CountryId ?? 0, press),
  visit: () => sameName('Seasonal-adahy'),
  page: 'Seasonal-adahy',
};

const iftar: Offer = {
  load: act(async ({ dispatch }, { TypeId }: DonationIcon) =>
    (await dispatch(fetchEftarCountries(TypeId || 2)))?.map(seasonalPiece),
  ),
  addOnsOf: ({ IsNew }) => IsNew,
  visit: ({ PopupType }) => iftarVisits[PopupType ?? 0],
  page: 'Seasonal-adahy',
};

const campaignAccounts: Offer = {
  load: act(async ({ api }, tile: DonationIcon) =>
    (await api.GetCampaignAccountsDetails(tile.ItemId ?? 0))?.map(accountPiece(tile)),
  ),
  addOnsOf: ({ IsNew }) => IsNew || 294,
  countsAnew: true,
  visit: (_tile, piece) => ({
    ...sameName('BannerCampaignTheme'),
    recording: piece && !isRTL ? 'BannerCampaignTheme selected_{language}' : 'BannerCampaignTheme_{language}',
  }),
  reportsChoices: true,
  page: 'BannerCampaignTheme',
};

const campaignCauses: Offer = {
  load: act(async ({ dispatch }, { ItemId = 0 }: DonationIcon) => {
    const causes = await dispatch(loadCampaignCauses(ItemId, 0, 0, 1, 0, null, null, 0, false, 0, 0, false, false));
    return causes?.filter(isGivenByPiece).map(causePiece);
  }),
  addOnsOf: ({ IsNew }) => IsNew,
  visit: () => sameName('Seasonal-Campaign'),
  page: 'Seasonal-Campaign',
};

/** By the `TabIndex` of the tile that opens the page. */
const offers: Partial<Record<number, Offer>> = { 3: sacrifice, 13: iftar, 34: campaignAccounts, 39: campaignCauses };

export const offerOf = ({ TabIndex = 0 }: DonationIcon): Offer => offers[TabIndex] ?? iftar;

/** The pieces that hold the text in what the list shows, or in a name of either language. */
export function piecesWith(text: string, pieces: readonly Piece[]): readonly Piece[] {
  const wanted = text.trim().toLowerCase();
  return pieces.filter(piece => [piece.text, ...piece.names].some(name => name?.toLowerCase().includes(wanted)));
}

interface Choices {
  piece?: Piece;
  count: number;
}

const reportAddOn = ({ sessionRecording }: Run, { CountryId, Amount }: Line): void =>
  sessionRecording.logEvent('Add On addTobasket', {
    Category: generalProject,
    productName: 'Add On',
    countryId: CountryId,
    Amount,
  });

/** Gives so many of one piece. Without any, only what goes along is given: it waits in the basket. */
export function pieceDonation(tile: DonationIcon): DonationTable<Choices> {
  const { addOnsOf, give } = offerOf(tile);
  const lineOf = ({ piece: { price, line }, count }: Chosen) =>
    basketLine({
      PaidThroughId: generalProject,
      IsNew: '1',
      Amount: price,
      Count: count,
      ItemTitle: pick(tile, 'CategoryName'),
      ...line,
    });
  return {
    choices: { piece: undefined, count: 1 },
    price: ({ piece, count }) => (piece ? lineTotal({ Amount: piece.price, Count: count }) : 0),
    addOns: {
      packageId: addOnsOf(tile),
      isOffered: ({ piece }) => piece?.isCounted === true,
      reports: { onAccepted: reportAddOn },
    },
    give({ piece, count }, press) {
      if (!piece || count === 0)
        return giveLines(press.addOns?.lines ?? [], { ...press.addOns, attempt: press.attempt });
      const chosen = { piece, count };
      return give ? give(chosen, press) : AddProductToBasketAction(lineOf(chosen), press);
    },
  };
}
