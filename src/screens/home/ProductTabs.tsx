/*
 * Lays out a detail page with fixed content: a counter of donations, a strip of tabs and a list of
 * products. The chosen tab is the page's only own state and changes just the word under the strip;
 * the products stay the same. The counter keeps its number to itself, so its change doesn't redraw
 * the page.
 */
import { useEffect, useState } from 'react';
import { DonateButton } from '../../components/DonateButton';
import { Icon } from '../../components/Icon';
import { IconTile } from '../../components/IconTile';
import { Tabs } from '../../components/list/Tabs';
import { RollingNumber } from '../../components/motion/RollingNumber';
import { DetailPage } from '../../components/page/DetailPage';
import { Divider } from '../../components/page/Divider';
import { useBasketButton } from '../../components/page/useBasketButton';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';

/**
 * "as const" keeps the ids as exact words rather than plain strings, so that a selected id fits
 * the type of the tab state. Each id needs an entry of the same name in pages.
 */
const tabs = [
  { id: 'first', title: 'All' },
  { id: 'second', title: 'The cheapest' },
  { id: 'third', title: 'Sheep' },
  { id: 'fourth', title: 'Cows' },
] as const;

const pages = { first: 'First', second: 'Second', third: 'Third', fourth: 'Fourth' };

/**
 * The titles serve as keys in the list, so no two may be alike.
 */
const products = [
  { title: 'Help Feed Families', subtitle: 'Provide nutritious meals to families in need', price: 50 },
  { title: 'Emergency Relief', subtitle: 'Support disaster affected communities', price: 100 },
  { title: 'Education Fund', subtitle: 'Help children access quality education', price: 75 },
  { title: 'Medical Aid', subtitle: 'Provide essential medical supplies and care', price: 150 },
  { title: 'Clean Water Project', subtitle: 'Bring clean water to rural communities', price: 200 },
];

const PAID = 60520;
const TOTAL = 100000;

/** Shows the number after the page itself. */
const COUNTING = 500;

function Counter() {
  // Begins at 0 and changes to 60520 after half a second, which gives RollingNumber a change to
  // show.
  const [paid, setPaid] = useState(0);
  useEffect(() => {
    const begin = setTimeout(() => setPaid(PAID), COUNTING);
    // Stops the timer if the page is left within that half second, so nothing is set on a
    // component that is gone.
    return () => clearTimeout(begin);
  }, []);
  return (
    <Box flexDirection="row" alignItems="center" gap="s">
      <Icon name="cash" />
      <Box flex={1}>
        <Text variant="Caption_1_Meduim">{isRTL ? 'اجمالي التبرعات' : 'Current Donations'}</Text>
        <Box flexDirection="row" alignItems="center" gap="s">
          <RollingNumber value={paid} variant="title_3_Meduim" />
          <Text variant="Caption_1_Regular" color="Muted">
            sacrifice
          </Text>
          <Text variant="bodyRegular">{`${appStrings.campain.of} ${amountWithCama(TOTAL)}`}</Text>
        </Box>
      </Box>
    </Box>
  );
}

/**
 * Takes its type from the list above, so a field added there is known here without a second
 * declaration. Only the texts in the middle stretch; the picture and the column with the price
 * keep their width.
 */
const Product = ({ title, subtitle, price }: (typeof products)[number]) => (
  <Box flexDirection="row" alignItems="center" gap="xs">
    <IconTile icon="image" size={61} color="Gray_1" backgroundColor="Gray_3" />
    <Box flex={1} gap="ss">
      <Text variant="bodyMeduim" numberOfLines={1}>
        {title}
      </Text>
      <Text variant="Caption_1_Regular" color="Muted" numberOfLines={2}>
        {subtitle}
      </Text>
    </Box>
    <Box alignItems="center" gap="ss">
      <Text variant="bodyMeduim">{amountWithCama(price)}</Text>
      <DonateButton dimension={{ height: 44 }} text={{ title: isRTL ? 'تبرع الآن' : 'Donate' }} />
    </Box>
  </Box>
);

/** A pattern for donation pages that list products by tab, with invented content. No road leads to it. */
export default function ProductTabs() {
  const { goBack } = useNavigation();
  // The type comes from the keys of pages, so the lookup of the word below can't miss.
  const [tab, setTab] = useState<keyof typeof pages>('first');
  const basket = useBasketButton();
  const nothing = () => undefined;
  // The same strip is used twice, in the page and as the pinned content. Both copies read and set
  // the one tab state, so a choice in either shows in both.
  const strip = <Tabs tabs={tabs} selected={tab} onSelect={({ id }) => setTab(id)} />;
  // The strip is pinned after 450. The large padding under the products makes the page long enough
  // to scroll that far even on a tall screen.
  return (
    <DetailPage
      head="season"
      drawing={
        <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="Secondary_200">
          <Icon name="image" size={64} color="Gray_1" />
        </Box>
      }
      title="title"
      onBack={goBack}
      buttons={[
        { icon: 'share', label: 'Share button', onPress: nothing },
        basket,
        { icon: 'more', label: 'Options', onPress: nothing },
      ]}
      pinned={{ after: 450, content: strip }}
    >
      <Box paddingHorizontal="l" gap="m">
        <Text variant="title_1_Meduim">title</Text>
        <Text variant="bodyRegular">
          Lorem ipsum dolor sit amet, consetetur sadipscing elitr, sed diam nonumy eirmod tempor invidunt ut labore et
          dolore magna aliquyam erat.
        </Text>
        <Divider />
        <Counter />
      </Box>
      <Box height={8} backgroundColor="Gray_3" />
      {strip}
      <Text variant="bodyRegular" paddingHorizontal="l">
        {pages[tab]}
      </Text>
      <Box paddingHorizontal="l" gap="m" style={{ paddingBottom: 700 }}>
        {products.map(product => (
          <Product key={product.title} {...product} />
        ))}
      </Box>
    </DetailPage>
  );
}
