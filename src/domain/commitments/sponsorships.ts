import { legacyStrings } from '../../localization/legacyStrings';
import type { BasketInsertRequest } from '../../services/records/basket';
import type { sponsoredItem } from '../../services/records/commitments';
import { propSetter } from '../../store/propSetter';
import { request } from '../../store/request';
import { donorIdOf } from '../../store/selectors';
import type { AppAction } from '../../store/store';
import { showRefusal, showThanks } from '../common/toasts';
import { showAddFailure } from '../giving/additionToasts';
import type { DonationTable } from '../giving/donation';
import { costOf } from '../giving/giving';
import { needsAccount } from '../giving/needsAccount';
import { insertLine, type Press } from '../giving/press/insertLine';
import { choiceIn, purposesOf } from '../giving/press/purpose';
import {
  buildSponsorshipLine,
  type Persons,
  type SponsorshipChoices,
  type SponsorshipPaymentKind,
  sponsorshipPrice,
} from './sponsorshipPayments';

export const fetchKafalaty = request(
  'KAFALATY_FETCH',
  ({ api }) => api.GetDonorSponsorShipWithAmount,
  kafalaty => ({ kafalaty }),
);
export const mySponsorshipPropChanged = propSetter<'kafalaty'>('MY_SPONSORSHIP_PROP_CHANGED');
export const addMySponsorshipList = (payload: sponsoredItem): AppAction => ({ type: 'ADD_SPONSORSHIP_LIST', payload });
export const deleteMySponsorshipList = (payload: sponsoredItem): AppAction => ({
  type: 'DELETE_SPONSORSHIP_LIST',
  payload,
});

export const fetchSponseredItemDetails = request(
  'SPONSERED_DETAILS_FETCH',
  ({ api }) =>
    ({ ItemId }: Pick<sponsoredItem, 'ItemId'>) =>
      api.GetSponsoredDetails(ItemId),
  sponsoredDetails => ({ sponsoredDetails }),
);

interface SponsorshipPress extends Press {
  /** What the donor was shown, in case the service doesn't say what it costs. */
  price: number;
}

/** Pays months, needs or gifts of sponsored persons. */
export const mySponsershipPaymentsToBasket = insertLine(
  'MY_SPONSERSHIP_TOBASKET_FETCH',
  ({ api }) =>
    (line: BasketInsertRequest, _press: SponsorshipPress) =>
      api.InsertWithValidationOrUnregisteredDonor(line.DonorId ? 0 : 1, line),
  {
    press: (_line, press) => press,
    purposes: line => purposesOf(line),
    key: line => choiceIn(line),
    mark: ({ ItemId }, { price }) => ({ itemId: ItemId, amount: price }),
    ending: (run, reply, { PaidThroughId }, { price }) => ({
      amount: costOf(reply, price),
      ids: String(reply.BasketId ?? reply.BasketIds ?? reply.ItemId ?? ''),
      signIn: { cartItems: [reply], PaidThroughId, isSkip: !needsAccount({ PaidThroughId }) },
      thank: () => showThanks(run, legacyStrings.itemAddedToBasketSuccessfully),
    }),
    failed(run, reply) {
      if (reply?.IsDublicated) showAddFailure(run, reply);
      else showRefusal(run, reply?.Message || legacyStrings.anErrorOcuured);
    },
  },
);

/** One way to pay for persons whom the donor sponsors already. */
export const sponsorshipDonation = <Kind extends SponsorshipPaymentKind>(
  kind: Kind,
  persons: Persons,
  choices: SponsorshipChoices[Kind],
): DonationTable<SponsorshipChoices[Kind]> => ({
  choices,
  price: choice => sponsorshipPrice(kind, persons, choice),
  give:
    (choice, press) =>
    (dispatch, getState, { api }) => {
      const { isIOS, currentVersion } = api;
      const line = buildSponsorshipLine(kind, persons, choice, {
        isIOS,
        currentVersion,
        donorId: donorIdOf(getState()),
      });
      return dispatch(
        mySponsershipPaymentsToBasket(line, { ...press, price: sponsorshipPrice(kind, persons, choice) }),
      );
    },
});
