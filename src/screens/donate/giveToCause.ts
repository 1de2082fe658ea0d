import { donationTypes } from '../../domain/common/kinds';
import { getInsiderProductId } from '../../domain/common/productIdentity';
import { showRefusal } from '../../domain/common/toasts';
import { addOnLines } from '../../domain/giving/addOnLines';
import type { AddOnChoice } from '../../domain/giving/addOns';
import type { Line, TakenLines } from '../../domain/giving/giving';
import { AddProductToBasketAction } from '../../domain/giving/inserts';
import { act, type Run } from '../../store/run';
import { type Cause, type Choices, donationLine, type Problem } from './addToBasket';

/** An add-on is reported with the cause that it was given beside. */
const reportAddOn =
  ({ record, product }: Cause) =>
  ({ marketing, sessionRecording }: Run, line: Line): void => {
    sessionRecording.logEvent('Add On addTobasket', {
      productName: line.ItemTitle,
      countryId: line.CountryId,
      CountryName: line.CountryName,
      Amount: line.Amount,
      ParentCategoryType: record.TagAccountNameLevel1,
      ParentSubCategoryType: record.TagCategoryTypeName,
    });
    marketing.addedToBasket({
      id: getInsiderProductId(line),
      name: line.ItemTitle,
      taxonomy: product.InsiderTexonomy?.split(','),
      image: product.Image ?? undefined,
      price: Number(line.Amount),
      attributes: {
        category_name: product.CategoryName || undefined,
        country_name: product.CountryName || undefined,
        country_id: Number(product.CountryId) || undefined,
        campaign_id: Number(product.CampaignId) || undefined,
        campaign_name: product.CampaignName || undefined,
      },
    });
  };

/** A donor who gives more for a sponsored person than is asked for. */
function reportRaise({ sessionRecording }: Run, { kind, record }: Cause, { monthlyAmount, stars }: Choices): void {
  if (kind !== donationTypes.sponsorship || !(monthlyAmount > Number(record.DefaultPrice))) return;
  sessionRecording.logEvent('sponsorship_amount_slider', {
    sponsorshipCategory: record.CategoryNameEn ?? record.CategoryNameAr,
    subCategory: record.GACategory,
    countryName: record.ContryNameEn ?? record.ContryNameAr,
    countryId: record.CountryId,
    categoryId: record.CategoryId,
    starCount: stars,
    amount: monthlyAmount,
  });
}

export interface Gift {
  cause: Cause;
  choices: Choices;
  addOns: readonly AddOnChoice[];
  /** Add-ons that an earlier press has put into the basket already. */
  taken: TakenLines;
  isGift: boolean;
  payNow?: boolean;
}

/** Puts the donation and what was added to it into the basket, and goes on to pay for both if the donor wants to. */
export const giveToCause = act(async (run, { cause, choices, addOns, taken, isGift, payNow }: Gift): Promise<void> => {
  reportRaise(run, cause, choices);
  await run.dispatch(
    AddProductToBasketAction(donationLine(cause, choices), {
      payNow,
      isGift,
      donationType: cause.kind,
      addOns: { lines: addOnLines(addOns), taken, onAccepted: reportAddOn(cause) },
      product: cause.product,
    }),
  );
});

export const tellProblem = act((run, { message, title }: Problem) => showRefusal(run, message, title));
