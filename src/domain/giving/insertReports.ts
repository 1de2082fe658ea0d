import type { MarketingProduct } from '../../platform/marketing';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { DonationIcon } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import type { Run } from '../../store/run';
import { getInsiderProductId, getProductName, type ProductSource } from '../common/productIdentity';
import type { Line } from './giving';

interface Intent {
  /** What session recording hears. */
  properties: Record<string, string | number | undefined>;
  /** What analytics hears of an addition to the basket. */
  name: string | undefined;
  category: string;
  amount: number;
}

export const reportPress = ({ attribution }: Run, payNow?: boolean): void =>
  attribution.trackEvent(payNow ? 'donateNow' : 'addToBasket');

export function reportIntent(
  run: Run,
  payNow: boolean | undefined,
  { properties, name, category, amount }: Intent,
): void {
  reportPress(run, payNow);
  run.sessionRecording.logEvent(payNow ? 'Donate Now' : 'add to cart', properties);
  if (payNow) return;
  run.analytics.logEvent('add_to_cart', {
    value: amount,
    currency: 'QAR',
    items: [{ item_name: name, item_category: category }],
  });
}

/** What marketing automation hears of the item that the donor gives to. */
export interface MarketingSource extends ProductSource {
  Image?: string;
  ImagePath?: string;
  InsiderTexonomy?: string;
  CountryName?: string;
  CountryId?: number;
  CampaignId?: number;
  CampaignName?: string;
  Amount?: number | string;
}

export function productOf(
  source: MarketingSource,
  line: Pick<Line, 'Amount' | 'ItemTitle'>,
  isGift: boolean,
): MarketingProduct {
  const name =
    getProductName(source, { 1: 'Spsonsorship' }) ??
    source.TitleEn ??
    source.ItemTitleEn ??
    source.ItemTitle ??
    source.SponsoredName;
  const taxonomy = source.InsiderTexonomy?.split(',');
  const common = { id: getInsiderProductId(source), price: Number(line.Amount || source.Amount || 0) };
  const place = {
    category_name: source.CategoryName || undefined,
    country_name: source.CountryName || undefined,
    country_id: Number(source.CountryId) || undefined,
  };
  return isGift
    ? {
        ...common,
        name: name ?? 'productName',
        taxonomy,
        image: source.Image ?? source.ImagePath ?? 'imageUrl',
        attributes: { category_id: Number(source.PaidThroughId) || undefined, ...place },
      }
    : {
        ...common,
        name: name ?? line.ItemTitle ?? 'Fast Donation Convoy',
        taxonomy: taxonomy ?? ['Fast Donation'],
        image: source.Image ?? 'imageUrl',
        attributes: {
          ...place,
          campaign_id: Number(source.CampaignId) || undefined,
          campaign_name: source.CampaignName || undefined,
        },
      };
}

export type SadakaItem = DonationIcon & Pick<MarketingSource, 'PaidForId' | 'ItemId' | 'Image'>;

export const sadakaProduct = (item: SadakaItem, amount: number, countryId?: Id): MarketingProduct => {
  const id = `${item.PaidForId ?? item.ItemId ?? ''}_${item.PaidThroughId}`;
  return {
    id,
    name: item.CategoryNameEn ?? 'Sadaka',
    taxonomy: [id === '1414_3' ? 'Zakah' : 'Sadaka'],
    image: item.Image ?? item.ImagePath ?? 'imageUrl',
    price: amount,
    attributes: { category_name: item.CategoryNameEn ?? '', country_id: countryId },
  };
};

export const projectProduct = (
  source: MarketingSource,
  name: string | undefined,
  price: number,
  category: string,
): MarketingProduct => ({
  id: getInsiderProductId(source),
  name: name ?? category,
  taxonomy: source.InsiderTexonomy?.split(','),
  image: source.Image ?? 'imageUrl',
  price,
  attributes: { category_id: projectTypesPaidThroughID.contributionProject, category_name: category },
});
