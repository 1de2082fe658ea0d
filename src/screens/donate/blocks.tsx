/*
 * Gives each block of a donation page a small component that receives the whole donation of
 * `useDonation` and hands its widget only what that widget needs. Values come down through
 * `cause`, `choices` and `addOns`, and edits go back mostly through `choose`, which merges a
 * partial change, so a block names just the fields it changes. The blocks keep no state of their
 * own here. `Record<Block, …>` lets the compiler refuse a `Block` name that has no entry.
 */
import type { ComponentType } from 'react';
import { AmountPicker } from '../../components/form/AmountPicker';
import { TermsAndConditions } from '../../components/form/TermsAndConditions';
import { termsPages } from '../../components/form/termsPages';
import { AddOns } from '../../components/giving/AddOns';
import { CountPicker } from '../../components/giving/CountPicker';
import { GiftSlot } from '../../components/giving/GiftSlot';
import { Divider } from '../../components/page/Divider';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import AmountComponent from './Amount';
import type { Block } from './addToBasket';
import { ProductCard } from './ProductCard';
import { ProjectExtraDetails } from './ProjectExtraDetails';
import { SponsorshipAmount } from './SponsorshipAmount';
import { SponsorshipRing } from './SponsorshipRing';
import type { Donation } from './useDonation';

/** Amounts to choose from. */
const DonationAmountPresets = [10, 50, 100, 500] as const;

/** How each block of a donation page is drawn. */
export const blocks: Record<Block, ComponentType<Donation>> = {
  // Amount and stars go up in one change, so the stars reported with a raised sponsorship belong
  // to the amount that is given.
  ring: ({ cause, choose }) => (
    <SponsorshipRing amount={cause.amount} onChange={(monthlyAmount, stars) => choose({ monthlyAmount, stars })} />
  ),
  amount: ({ cause }) => <AmountComponent type={cause.kind} amount={cause.amount} />,
  // The English country name steps in when `pick` gives null or undefined; an empty string would
  // be kept, because `??` lets it through.
  product: ({ cause: { record, title, amount } }) => (
    <ProductCard
      imageUrl={record.Image}
      title={title}
      subtitle={pick(record, 'ContryName') ?? record.ContryNameEn}
      countryId={record.CountryId}
      price={amount}
    />
  ),
  // The names stay in their own form object, while the agreement goes into `choices`, in the same
  // `hasAgreed` that the `period` block sets.
  projectForm: ({ names, choices, choose }) => (
    <ProjectExtraDetails names={names} hasAgreed={choices.hasAgreed} setAgreed={hasAgreed => choose({ hasAgreed })} />
  ),
  amountPicker: ({ choices, choose }) => (
    <AmountPicker
      title={appStrings.addToBasket.SetDonationAmount}
      amount={choices.amount}
      setAmount={amount => choose({ amount })}
      data={DonationAmountPresets}
    />
  ),
  counter: ({ choices, choose }) => <CountPicker Count={choices.count} setCount={count => choose({ count })} />,
  addOns: ({ addOns, changeAddOn }) => <AddOns choices={addOns} onChange={changeAddOn} />,
  gift: ({ gift }) => <GiftSlot {...gift} />,
  period: ({ choices, choose }) => (
    <Box gap="l">
      <SponsorshipAmount
        amount={choices.monthlyAmount}
        period={choices.period}
        setPeriod={period => choose({ period })}
      />
      <Divider />
      <TermsAndConditions
        text1={appStrings.addToBasket.agreeToThe.trim()}
        text2={appStrings.addToBasket.termsConditions}
        url={termsPages.general}
        value={choices.hasAgreed}
        onChange={hasAgreed => choose({ hasAgreed })}
      />
    </Box>
  ),
};
