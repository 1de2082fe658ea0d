/*
 * Joins the state that useDonation returns to the pickers that draw it, so that a donation page
 * can be put together from ready blocks. Each block takes just the fields it needs; the amount and
 * count blocks pass a single changed field to choose, and the new value comes back through
 * choices. The gift block goes by the filled-in form: with one it shows the details and the
 * switch, without one it offers to assign a gift. Switching a gift off keeps the form, so its
 * details stay on the page.
 */
import type { ComponentProps } from 'react';
import { plainText } from '../../domain/common/plainText';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { usualAmounts } from '../form/AmountChoices';
import { AmountPicker } from '../form/AmountPicker';
import { Divider } from '../page/Divider';
import { AddOns } from './AddOns';
import { AssignAsGift } from './AssignAsGift';
import { CountPicker } from './CountPicker';
import { GiftDetails } from './GiftDetails';
import { giftRows } from './giftRows';
import type { Donation } from './useDonation';

/** Below a large picture: what the donation is for. */
export const Introduction = ({ title, text }: { title?: string; text?: string | null }) => (
  <Box gap="s">
    <Text variant="large_3_SemiBold" accessibilityRole="header">
      {title}
    </Text>
    {text ? <Text variant="title_3_Regular">{plainText(text)}</Text> : null}
    <Divider marginTop="m" />
  </Box>
);

/** The donor sets the amount freely. */
export const AmountBlock = ({
  choices,
  choose,
  title = appStrings.addToBasket.SetDonationAmount,
  text,
  round,
}: Pick<Donation<{ amount: number }>, 'choices' | 'choose'> &
  Pick<ComponentProps<typeof AmountPicker>, 'title' | 'round'> & { text?: string }) => (
  <AmountPicker
    title={title}
    subTitle={text}
    amount={choices.amount}
    setAmount={amount => choose({ amount })}
    data={usualAmounts}
    round={round}
  />
);

/**
 * Fits a donation whose choices hold a numeric count. CountBlock takes out choices and choose and
 * turns them into a value and a setter; title and hidesTitle pass on to the picker as they came.
 */
interface CountBlockProps
  extends Pick<Donation<{ count: number }>, 'choices' | 'choose'>,
    Pick<ComponentProps<typeof CountPicker>, 'title' | 'hidesTitle'> {}

/** The donor gives so many units. */
export const CountBlock = ({ choices, choose, ...title }: CountBlockProps) => (
  <CountPicker {...title} count={choices.count} setCount={count => choose({ count })} />
);

/** Nothing where there is nothing to add. */
export const AddOnsBlock = ({
  addOns,
  changeAddOn,
  title,
}: Pick<Donation, 'addOns' | 'changeAddOn'> & { title?: string }) =>
  addOns.length > 0 && <AddOns choices={addOns} onChange={changeAddOn} title={title} />;

/** Asks whether the donation shall be a gift, then tells for whom. */
export const GiftBlock = ({ gift: { form, donation, isOn, setOn } }: Pick<Donation, 'gift'>) =>
  form ? (
    <GiftDetails donation={donation} giftDetailsArray={giftRows(form)} giftStatus={isOn} setGiftStatus={setOn} />
  ) : (
    <AssignAsGift donation={donation} />
  );
